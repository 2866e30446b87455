namespace KeepTheLamp;

/// <summary>Shows the hero's new level, with his values before and after.</summary>
public sealed class LevelUpUI : BaseUI
{
    /// <summary>The values that are written in percent.</summary>
    private static readonly string[] shares = ["AttSpeed", "CritRate"];

    /// <summary>The parent of the values. Each child has the name of its value, and the parts "Old", "Arrow" and "New".</summary>
    public SceneObject values;
    public Text level;

    protected override void OnActive()
    {
        base.OnActive();
        ButtonEvents.Play(SoundManger.FX.LvUp);
        var hero = Current.Hero;
        var (before, after) = (hero.level - 1, hero.CheckLevel(hero.level));
        level.text = $"Lv.{after}";
        HudMotion.Pop(level.Transform);
        foreach (var row in values.Children)
            Show(row, hero.GetAttValueByLevel(before, row.Name), hero.GetAttValueByLevel(after, row.Name));
    }

    private static void Show(SceneObject row, float before, float after)
    {
        var (grew, format) = (after != before, shares.Contains(row.Name) ? "0.##%" : "G7");
        var now = row.Find("New")!.GetComponent<Text>()!;
        (now.text, now.color) = (after.ToString(format), grew ? Palette.Better : Palette.Text);
        QBGUIHelper.SetText(row.Find("Old")!, grew ? before.ToString(format) : "");
        row.Find("Arrow")!.SetActive(grew);
    }
}
