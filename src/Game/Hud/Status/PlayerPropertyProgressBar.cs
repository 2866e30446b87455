namespace KeepTheLamp;

/// <summary>The bar of health, food or stamina.</summary>
public sealed class PlayerPropertyProgressBar : Component
{
    public enum TYPE { BLOOD, HUNGRY, ENERGY }

    private const float MoveSeconds = 0.2f;

    public TYPE type;
    public Image progress;
    public Text valueTF;

    private (int Now, int Max)? shown;

    public static (int Now, int Max) Read(TYPE type)
    {
        var body = VoManger.instance.playerVo.property;
        return type switch
        {
            TYPE.HUNGRY => (body.currentHungry, body.maxHungry),
            TYPE.ENERGY => (body.currentEnergy, body.maxEnergy),
            _ when GlobalConfig.IsStoryMode => (HeroMgr.Instance.HeroDataInfo.Hp, HeroMgr.Instance.HeroDataInfo.maxHp),
            _ => (body.currentBlood, body.maxBlood),
        };
    }

    protected override void OnFrame()
    {
        var value = Read(type);
        if (value == shown) return;

        var share = value.Max > 0 ? Math.Clamp((float)value.Now / value.Max, 0, 1) : 0;
        progress.KillTweens();
        if (shown == null) progress.fillAmount = share;
        else progress.TweenFill(share, MoveSeconds).Unscaled();
        valueTF.text = $"{value.Now}/{value.Max}";
        shown = value;
    }
}
