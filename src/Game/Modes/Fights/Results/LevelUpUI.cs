namespace KeepTheLamp;

/// <summary>The hero's new level beside the one below it.</summary>
public sealed class LevelUpUI : BaseUI
{
    /// <summary>Each is called like the value that it shows, and has the texts "Old" and "New".</summary>
    public List<SceneObject> values = [];
    public SceneObject levels;

    protected override void OnActive()
    {
        base.OnActive();
        ButtonEvents.Play(SoundManger.FX.LvUp);
        var hero = HeroMgr.Instance.HeroDataInfo;
        var (before, after) = (hero.level - 1, hero.CheckLevel(hero.level));
        Show(levels, before, after);
        foreach (var row in values) Show(row, hero.GetAttValueByLevel(before, row.Name), hero.GetAttValueByLevel(after, row.Name));
    }

    private static void Show(SceneObject row, float before, float after)
    {
        QBGUIHelper.SetText(row.Find("Old")!, $"{before:G7}");
        QBGUIHelper.SetText(row.Find("New")!, $"{after:G7}");
        if (after == before) row.Find("New")!.GetComponent<Text>()!.color = row.Find("Old")!.GetComponent<Text>()!.color;
    }
}
