namespace KeepTheLamp;

/// <summary>What a cannon can do at a level, and perhaps at the next. What the house and the cities add is left out.</summary>
public sealed class CannonValues : Component
{
    public Text AttackTxt, RangeTxt, BloodTxt, BulletTxt;
    public bool showsNextLevel;

    public void Show(AmmunitionInfo cannon, int level)
    {
        var burst = cannon.Kind == CannonKind.Gatling ? $"{cannon.Tybe_Value} × " : "";
        AttackTxt.text = burst + Line(at => Utile.RoundToInt(cannon.GrowthAt(at) * cannon.ATK));
        RangeTxt.text = Line(_ => cannon.AttackRange);
        BloodTxt.text = Line(at => Utile.RoundToInt(cannon.GrowthAt(at) * cannon.HP));
        BulletTxt.text = Line(cannon.BulletsAt);

        string Line(Func<int, int> valueAt)
        {
            var (now, next) = (valueAt(level), valueAt(level + 1));
            return showsNextLevel && next != now ? $"{now}    →    {CannonArt.InGreen(next)}" : $"{now}";
        }
    }
}
