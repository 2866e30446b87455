namespace KeepTheLamp;

/// <summary>Shows the values that a cannon has at night in this house, and those of its next level if wanted.</summary>
public sealed class CannonValues : Component
{
    public Text AttackTxt, RangeTxt, BloodTxt, BulletTxt;

    /// <summary>Each bar is full for the cannon with the highest value at the same level.</summary>
    public Image attackBar, rangeBar, bloodBar, bulletBar;

    public bool showsNextLevel;

    public void Show(AmmunitionInfo cannon, int level)
    {
        var now = At(cannon, level);
        (AttackTxt.text, attackBar.fillAmount) = Describe(DamageOf);
        (RangeTxt.text, rangeBar.fillAmount) = Describe(one => one.config.Range_Value[0].max);
        (BloodTxt.text, bloodBar.fillAmount) = Describe(one => one.HP);
        (BulletTxt.text, bulletBar.fillAmount) = Describe(one => one.maxBullet);

        (string, float) Describe(Func<DFWeaponData, int> valueOf)
        {
            var (value, next) = (valueOf(now), valueOf(At(cannon, level + 1)));
            var text = showsNextLevel && next != value ? $"{value}  →  {CannonArt.InGreen(next)}" : $"{value}";
            return (text, (float)value / DefendConfig.Instance.ammunition.Max(one => valueOf(At(one, level))));
        }
    }

    private static DFWeaponData At(AmmunitionInfo cannon, int level) => new(index: 0, cannon.Type, level);

    /// <summary>The damage of a shot, or of a whole burst.</summary>
    private static int DamageOf(DFWeaponData cannon) =>
        cannon.ShotDamage * (cannon.config.Kind == CannonKind.Gatling ? cannon.config.Tybe_Value : 1);
}
