namespace KeepTheLamp;

/// <summary>The light switch of a room. If it doesn't work, the lamps of the room are broken too.</summary>
public sealed class SceneLightSwith : ScenePassiveStuff<LightSwitchVo>, IInteractiveable
{
    public GameLightImg?[] allLightImgArray = [];
    public Picture OnImg;
    public Picture OffImg;
    public float interactiveRange = 0.8f;
    public bool isPlayUseInteractiveItemAnimation;

    public float InteractiveRange => interactiveRange;

    public bool IsPlayUseInteractiveItemAnimation => isPlayUseInteractiveItemAnimation;

    public void Interactive(SceneObject user)
    {
        Vo.isOn = !Vo.isOn;
        SoundManger.instance.PlayFX(SoundManger.FX.LightSwitch);
        UpdateLightAndSwitchByVo();
    }

    protected override void Initialize(bool isFirstTimeCreate)
    {
        if (isFirstTimeCreate) Vo.isWorking = SceneGeneratorFacade.instance.GetLightWorkingPrecent() >= Dice.Range(0, 101);
        UpdateLightAndSwitchByVo();
        if (!Vo.isWorking) SceneObject.Destroy();
        else if (GlobalConfig.IsDefenceNight)
        {
            GetComponent<Touchable>()!.enabled = false;
            SceneObject.Find("IconMark")?.SetActive(false);
        }
    }

    private void UpdateLightAndSwitchByVo()
    {
        GetComponent<Sprite>()!.image = Vo.isOn ? OnImg : OffImg;
        foreach (var lamp in allLightImgArray)
        {
            if (lamp == null) continue;

            if (Vo.isWorking) lamp.Interactive(Vo.isOn);
            else lamp.SetToBroken();
        }
    }
}
