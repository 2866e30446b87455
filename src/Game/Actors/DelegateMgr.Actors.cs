namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public readonly Signal playerPostionChange = new();
    public readonly Signal playerPostionXChange = new();
    public readonly Signal playerUpdateEquipFinish = new();
    public readonly Signal onSkillDataUpdate = new();
    public readonly Signal onIronManPowerRefresh = new();

    public readonly Signal<int> userItemSuccess = new();

    public readonly Signal<ZombieObjectHolder> zombieDieNotify = new();

    public readonly Signal<Transform, float> clearSmellyEffect = new();

    public readonly Signal<bool> playCameraEffect = new();
}
