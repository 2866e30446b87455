namespace KeepTheLamp;

/// <summary>An icon for each buff of the player, in the order in which they came.</summary>
public sealed class BuffIconBar : Component
{
    private static readonly Key[] keys = [Key.F1, Key.F2, Key.F3, Key.F4, Key.F5, Key.F6, Key.F7, Key.F8, Key.F9];

    public ObjectTemplate BuffIconPrefab;

    private readonly List<BuffIconCp> icons = [];

    public void RefreshAllBuffIcon()
    {
        var buffs = Current.Player.buffVoList;
        for (var i = icons.Count - 1; i >= 0; i--)
        {
            if (buffs.Contains(icons[i].vo)) continue;
            icons[i].SceneObject.Destroy();
            icons.RemoveAt(i);
        }
        foreach (var buff in buffs) IconOf(buff).Refresh();
        for (var i = 0; i < icons.Count; i++) icons[i].shortcut.key = i < keys.Length ? keys[i] : Key.None;
    }

    protected override void OnActive()
    {
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.BUFF_VO_NUM_CHANGE), RefreshAllBuffIcon);
        Repeat(firstAfter: 0, every: 1, RefreshAllBuffIcon);
    }

    private BuffIconCp IconOf(BuffVo buff)
    {
        foreach (var icon in icons)
            if (icon.vo == buff) return icon;

        var made = BuffIconPrefab.Copy<BuffIconCp>(SceneObject);
        made.Initialize(buff);
        icons.Add(made);
        return made;
    }
}
