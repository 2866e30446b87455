namespace KeepTheLamp;

/// <summary>
/// Shows the values of a cannon at a level, and at the next one if wanted. Bonuses of the house and the cities aren't included.
/// </summary>
public sealed class CannonValues : Component
{
    public Text AttackTxt, RangeTxt, BloodTxt, BulletTxt;

    /// <summary>Each bar is full for the cannon with the highest value at the same level.</summary>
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
