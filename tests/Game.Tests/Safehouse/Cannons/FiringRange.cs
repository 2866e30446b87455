using Pb;

namespace KeepTheLamp.Tests.Safehouse.Cannons;

/// <summary>Tests of cannons in an empty defence night.</summary>
public abstract class FiringRange : LoggedInTest
{
    [SetUp]
    public void BeginNight()
    {
        game.NewRun().GoElsewhere();
        new SceneObject("Camera").AddComponent<Camera>();
        GlobalConfig.GameMode = GlobalConfig.MODE_DEFENCE;
    }

    /// <summary>Puts a cannon on platform 1, at the origin.</summary>
    protected SceneWeaponStuff Put(string cannon)
    {
        DFServerDataMgr.Instance.SetAllCannonData(new() { Info = { new BatteryInfo { Id = 1, Weaponid = cannon, Lv = 1 } } });
        var platform = Resources.Load<ObjectTemplate>("Prefab/Rooms/HouseWeapon/Platform")!.Copy().GetComponent<SafeHouseWeaponPlatform>()!;
        game.Step();
        return platform.weaponStuff!;
    }

    protected static Dummy PutDummy(float x, float y = 0)
    {
        var dummy = new SceneObject("Dummy") { Tag = GlobalConfig.TAG_BAD_GUY, Layer = Layers.Number(GlobalConfig.LAYER_ACTOR) };
        dummy.Transform.Position = new Vector2(x, y);
        var shape = dummy.AddComponent<BoxCollider>();
        (shape.size, shape.offset) = (new Vector2(0.6f, 1.8f), new Vector2(0, 0.9f));
        return dummy.AddComponent<Dummy>();
    }

    protected static void Strike(SceneWeaponStuff cannon, int damage) => cannon.OnReceiveHitInfo(new HitInfoData { attackValue = damage });

    /// <summary>Runs the game until the cannon's first shot has hit, and stops before its second.</summary>
    protected void LetFireOnce(SceneWeaponStuff cannon) => game.Step(cannon.weaponCfg.AttackCD * 1.9f);

    /// <summary>A target that stands still and counts its wounds.</summary>
    protected sealed class Dummy : Component, IAttackableObject
    {
        public int Damage { get; private set; }

        public SceneObject target => SceneObject;

        public bool IsDead() => false;

        public void OnReceiveHitInfo(HitInfoData hitInfo) => Damage += hitInfo.attackValue;
    }
}
