/*
 * Polls its value and maximum through Read in each frame, and redraws the fill and the text only
 * when either has changed.
 */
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

    /// <summary>
    /// Only health depends on the mode: the story mode takes it from the hero, while food and
    /// stamina come from the vitals in both.
    /// </summary>
    public static (int Now, int Max) Read(TYPE type)
    {
        var vitals = Current.Vitals;
        return type switch
        {
            TYPE.HUNGRY => (vitals.currentHungry, vitals.maxHungry),
            TYPE.ENERGY => (vitals.currentEnergy, vitals.maxEnergy),
            _ when GlobalConfig.IsStoryMode => (Current.Hero.Hp, Current.Hero.maxHp),
            _ => (vitals.currentBlood, vitals.maxBlood),
        };
    }

    protected override void OnFrame()
    {
        var value = Read(type);
        if (value == shown) return;

        // A maximum of 0 gives an empty bar instead of a division by zero, and 120 of 100 a full
        // one.
        var share = value.Max > 0 ? Math.Clamp((float)value.Now / value.Max, 0, 1) : 0;
        progress.KillTweens();
        if (shown == null) progress.fillAmount = share;
        else progress.TweenFill(share, MoveSeconds).Unscaled();
        valueTF.text = $"{value.Now}/{value.Max}";
        shown = value;
    }
}
