namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public Action? playerPostionChange;
    public Action? playerPostionXChange;
    public Action? playerUpdateEquipFinish;
    public Action? onSkillDataUpdate;
    public Action? onIronManPowerRefresh;

    public delegate void UserItemSuccess(int id);
    public UserItemSuccess? userItemSuccess;

    public delegate void ZombieDieNotify(ZombieObjectHolder holder);
    public ZombieDieNotify? zombieDieNotify;

    public delegate void ClearSmellyEffect(Transform informer, float range);
    public ClearSmellyEffect? clearSmellyEffect;

    public delegate void PlayCameraEffect(bool isPlay);
    public PlayCameraEffect? playCameraEffect;
}
