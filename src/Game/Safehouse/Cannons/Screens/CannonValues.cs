namespace KeepTheLamp;

/// <summary>What a cannon can do at a level, and perhaps at the next. What the house and the cities add is left out.</summary>
public sealed class CannonValues : Component
{
    public Text AttackTxt, RangeTxt, BloodTxt, BulletTxt;

    /// <summary>Full for the kind of cannon that is best at this, at the same level.</summary>
    public Image attackBar, rangeBar, bloodBar, bulletBar;

    public bool showsNextLevel;

    public void Show(AmmunitionInfo cannon, int level)
    {
        AttackTxt.text = Line(at => Utile.RoundToInt(cannon.GrowthAt(at) * cannon.ATK) * ShotsOf(cannon));
        RangeTxt.text = Line(_ => cannon.AttackRange);
        BloodTxt.text = Line(at => Utile.RoundToInt(cannon.GrowthAt(at) * cannon.HP));
        BulletTxt.text = Line(cannon.BulletsAt);

        attackBar.fillAmount = ShareOfBest(one => one.GrowthAt(level) * one.ATK * ShotsOf(one));
        rangeBar.fillAmount = ShareOfBest(one => one.AttackRange);
        bloodBar.fillAmount = ShareOfBest(one => one.GrowthAt(level) * one.HP);
        bulletBar.fillAmount = ShareOfBest(one => one.BulletsAt(level));

        string Line(Func<int, int> valueAt)
        {
            var (now, next) = (valueAt(level), valueAt(level + 1));
            return showsNextLevel && next != now ? $"{now}  →  {CannonArt.InGreen(next)}" : $"{now}";
        }

        static int ShotsOf(AmmunitionInfo one) => one.Kind == CannonKind.Gatling ? one.Tybe_Value : 1;

        float ShareOfBest(Func<AmmunitionInfo, float> valueOf) => valueOf(cannon) / DefendConfig.Instance.ammunition.Max(valueOf);
    }
}
