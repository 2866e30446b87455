namespace KeepTheLamp;

/// <summary>The hints in the tutorial's house, each with the key for the next thing to do. The player may ignore them.</summary>
public sealed class TutorialHints : Component
{
    private const float DoorReach = 1.3f;
    private const float FightReach = 4;

    /// <summary>In units. A player who is this far past the trunk isn't told to open it.</summary>
    private const float TrunkReach = 3;

    /// <summary>One child for each hint, by its name.</summary>
    public SceneObject hints;

    public KeyCap weaponKey;
    public Transform trunk;
    /// <summary>The zombie of this house.</summary>
    public ZombieObjectHolder ferryman;

    private SceneDoorStuff frontDoor;
    private string shown = "";

    private static int FirstWeaponSlot => Array.FindIndex(Current.Player.weaponList, weapon => weapon != null);

    protected override void OnStart() => frontDoor = SceneObject.FindAll<SceneDoorStuff>().MinBy(door => door.Transform.Position.X)!;

    protected override void OnFrame()
    {
        var hero = PlayerObjectHolder.self;
        var wanted = hero == null || Time.Scale == 0 ? "" : HintAt(hero.Transform.Position.X);
        if (wanted == shown) return;

        shown = wanted;
        Log.Info("Tutorial hint: " + wanted);
        weaponKey.fixedKey = Key.Digit2 + Math.Max(0, FirstWeaponSlot);
        foreach (var hint in hints.Children) hint.SetActive(hint.Name == wanted);
        HudMotion.Pop(hints.Transform);
    }

    private string HintAt(float x)
    {
        var toDoor = frontDoor.Transform.Position.X - x;
        if (toDoor > 0 && !frontDoor.IsOpen) return toDoor > DoorReach ? "Walk" : "Open";
        if (ferryman == null || ferryman.IsDead()) return "Leave";
        if (MathF.Abs(ferryman.Transform.Position.X - x) < FightReach) return "Hit";
        if (Current.Player.WeaponInHand != null) return "GoOn";
        if (FirstWeaponSlot >= 0) return "Draw";
        if (Current.Player.bagList.Exists(item => item.durability > 0)) return "Wear";
        return trunk != null && x < trunk.Position.X + TrunkReach ? "Search" : "GoOn";
    }
}
