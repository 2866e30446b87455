namespace KeepTheLamp;

/// <summary>The hero's new level, and the values that have grown with it.</summary>
public sealed class LevelUpUI : BaseUI
{
    /// <summary>Each child is called like the value that it shows, and has the texts "Old" and "New".</summary>
    public SceneObject values;
    public Text level;

    protected override void OnActive()
    {
        base.OnActive();
        ButtonEvents.Play(SoundManger.FX.LvUp);
        var hero = HeroMgr.Instance.HeroDataInfo;
        var (before, after) = (hero.level - 1, hero.CheckLevel(hero.level));
        level.text = $"Lv.{after}";
        HudMotion.Pop(level.Transform);
        foreach (var row in values.Children)
            Show(row, hero.GetAttValueByLevel(before, row.Name), hero.GetAttValueByLevel(after, row.Name));
    }

    private static void Show(SceneObject row, float before, float after)
    {
        QBGUIHelper.SetText(row.Find("Old")!, $"{before:G7}");
        QBGUIHelper.SetText(row.Find("New")!, $"{after:G7}");
        row.SetActive(after != before);
    }
}
