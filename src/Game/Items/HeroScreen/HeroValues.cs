namespace KeepTheLamp;

/// <summary>Shows the hero's values, and for a moment by how much his power has changed.</summary>
public sealed class HeroValues : Component
{
    private const float MarkSeconds = 3;

    public Text level;
    public Text fight;
    public Text health;
    public Text attack;
    public Text defence;
    public Text critical;
    public Image expImg;
    public Text fightChange;

    private int shownFight;

    public void UpdateAttView()
    {
        var hero = Current.Hero;
        level.text = HeroData.LevelText(hero.level);
        health.text = Invariant($"{hero.Hp}/{hero.maxHp}");
        attack.text = Invariant($"{hero.ArmedAttack}");
        defence.text = Invariant($"{hero.defend}");
        critical.text = Invariant($"{hero.critRate * 100:0.##}%");
        expImg.fillAmount = HeroData.ShareOfLevel(hero.level, hero.exp);

        if (shownFight != 0 && shownFight != hero.fightPower) OnFightChange(hero.fightPower - shownFight);
        fight.text = Invariant($"{shownFight = hero.fightPower}");
    }

    protected override void OnInactive() => fightChange.text = "";

    private void OnFightChange(int change)
    {
        (fightChange.text, fightChange.color) = (Invariant($"{change:+0;-0}"), change > 0 ? Palette.Better : Palette.Harm);
        fightChange.KillTweens();
        fightChange.TweenNothing(MarkSeconds).Then(() => fightChange.text = "");
        fightChange.Transform.LocalScale = new Vector2(1.6f);
        fightChange.Transform.TweenScale(1, seconds: 0.3f).Ease(Ease.OutBack);
    }
}
