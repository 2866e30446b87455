namespace KeepTheLamp;

/// <summary>A platform of the safe house, with its cannon or with the offer to build one.</summary>
public sealed class SafeHouseWeaponPlatform : Component, IInteractiveable
{
    private const string Building = nameof(CreateWeapon);
    private const float SecondsToBuild = 1;

    /// <summary>The number of the platform. Odd ones are on the left side of the house.</summary>
    public int index;

    public SceneObject iconMark;
    public SceneObject emptyStand;

    /// <summary>The row of its cannon, from 1 on; 0 for none.</summary>
    public int weaponId { get; private set; }

    public bool haveWeapon => weaponId > 0;

    /// <summary>The cannon; null if there is none, or while it is being built.</summary>
    public SceneWeaponStuff? weaponStuff { get; private set; }

    public float InteractiveRange => 1.39f;

    public bool IsPlayUseInteractiveItemAnimation => false;

    public void Interactive(SceneObject user)
    {
        if (GlobalConfig.IsSurvival && !haveWeapon) UIMgr.Instance.Open<CannonBuildUI>().SetBuildPlatform(this);
    }

    protected override void OnCreate() => DFGameMgr.Instance.UpdatePlatFormInfo(index, Transform);

    protected override void OnStart()
    {
        GetComponent<HeroDistanceChecker>()!.CheckAction = OnPlayerDistanceChange;
        Listen(DelegateMgr.Instance.onCannonInfoUpdate, OnDataReturn);
        SetWeapon(showEffect: false);
    }

    private void OnDataReturn(int indexId)
    {
        if (indexId == index) SetWeapon(showEffect: true);
    }

    private void SetWeapon(bool showEffect)
    {
        var (cannons, server) = (DefendConfig.Instance, DFServerDataMgr.Instance);
        var row = cannons.GetAmuunitionIndexByID(server.GetWeaponId(index));
        var isEmpty = row == cannons.ammunition.Length;
        iconMark.SetActive(isEmpty && GlobalConfig.IsSurvival);
        if (isEmpty) return;

        weaponId = row + 1;
        var weaponData = new DFWeaponData(index, weaponId, server.GetWeaponLv(index));
        DFGameMgr.Instance.UpdateWeaponData(weaponData);
        if (!IsActive || !Home.IsHere) return;

        // The player may order another cannon while the first is being built. Only one may remain.
        StopRoutine(Building);
        StartRoutine(CreateWeapon(weaponData, showEffect), Building);
    }

    private IEnumerator<Wait> CreateWeapon(DFWeaponData weaponData, bool showEffect)
    {
        RemoveWeapon();
        if (showEffect)
        {
            SceneWeaponStuff.ShowTinkering(SceneObject);
            yield return Wait.Seconds(SecondsToBuild);
        }

        var template = Resources.Load<ObjectTemplate>($"Prefab/Rooms/HouseWeapon/Weapon{weaponId}")!;
        var cannon = template.Copy(SceneObject, Vector2.Zero);
        cannon.Name = template.Name;
        weaponStuff = cannon.GetComponent<SceneWeaponStuff>()!;
        weaponStuff.SetWeaponInfo(weaponData);
        if (showEffect) weaponStuff.Bounce();
        emptyStand.SetActive(false);

        var panel = UIMgr.Instance.CreateHUDItem(nameof(CannonInfoItem), cannon.Transform)!.GetComponent<CannonInfoItem>()!;
        panel.SetOffset(CannonInfoItem.AboveCannon);
        panel.SetWeaponPlatForm(this);
        weaponStuff.SetCannonInfoItem(panel);
    }

    private void RemoveWeapon()
    {
        if (weaponStuff != null) weaponStuff.SceneObject.Destroy();
        weaponStuff = null;
    }

    private void OnPlayerDistanceChange(bool isNear)
    {
        if (weaponStuff == null) return;

        weaponStuff.SetInfoType(isNear);
        DFGameMgr.Instance.SetNearWeapon(weaponStuff, isNear);
    }
}
