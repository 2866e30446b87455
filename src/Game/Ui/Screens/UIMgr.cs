namespace KeepTheLamp;

/// <summary>
/// Opens and closes the screens of both modes. A closed screen is kept for the next time, until the scene
/// changes. Dialogs have their own manager, <see cref="QBDialogManger"/>.
/// </summary>
public sealed class UIMgr : Singleton<UIMgr>
{
    private readonly Dictionary<string, SceneObject> madeScreens = [];
    private readonly Dictionary<string, SceneObject> openScreens = [];
    private readonly SceneObject tipsRoot = KeepTheLamp.UIRoot.Layer("DialogRoot/HintBoxUI");
    private readonly SceneObject hudRoot = KeepTheLamp.UIRoot.Layer("HUDRoot");

    /// <summary>The layer of the ordinary screens.</summary>
    public SceneObject UIRoot { get; } = KeepTheLamp.UIRoot.Layer("DialogRoot/NormalUI");

    /// <summary>Opens the screen whose name is that of the class: <c>Open&lt;AgreementUI&gt;().SetLabel(key)</c>.</summary>
    public T Open<T>(bool isTips = false) where T : BaseUI =>
        OpenUI(typeof(T).Name, isTips)?.GetComponent<T>() ?? throw new InvalidOperationException($"No template holds a {typeof(T).Name}.");

    /// <summary>
    /// Opens a screen by name, for names from tables and for screens that share a class. One that is open already comes to the front.
    /// </summary>
    /// <param name="isTips">Opens it on the layer above the ordinary screens. A screen always stays on the layer of its first time.</param>
    public SceneObject? OpenUI(string uiName, bool isTips = false)
    {
        if (openScreens.TryGetValue(uiName, out var open))
        {
            open.MoveToLastSibling();
            return open;
        }

        if (madeScreens.TryGetValue(uiName, out var screen)) screen.SetActive(true);
        else if ((screen = CreateUI(uiName, isTips ? tipsRoot : UIRoot)) == null) return null;

        madeScreens[uiName] = openScreens[uiName] = screen;
        UIRoot.SetActive(true);
        screen.MoveToLastSibling();

        // Closing the screen always lets the clock go on once. Without this, that would undo the pause of a dialog below.
        if (SceneMgr.Instance.IsCombateScene() || QBDialogManger.Instance.GetOpenUICount() > 0) QBTimeScale.instance.Pause();
        ButtonEvents.Play(SoundManger.FX.GUI_open);
        DelegateMgr.Instance.handleDialog.Send();
        return screen;
    }

    /// <summary>Opens a message with the buttons yes and no.</summary>
    public SceneObject OpenTips(string text, Action? action = null, Action? cancelAct = null)
    {
        var screen = Open<TipsUI>(isTips: true);
        screen.SetData(text, action, cancelAct);
        ButtonEvents.Play(SoundManger.FX.GUI_open);
        return screen.SceneObject;
    }

    /// <summary>
    /// Opens a panel that stays over <paramref name="target"/>, without pausing the game. It vanishes together with the target.
    /// </summary>
    public SceneObject? CreateHUDItem(string uiName, Transform target)
    {
        var item = CreateUI(uiName, hudRoot);
        if (item != null) item.GetComponent<HUDBase>()?.SetFollowTarget(target);
        return item;
    }

    /// <returns>The screen; null while it is closed.</returns>
    public T? GetOpen<T>() where T : BaseUI => GetOpenUI(typeof(T).Name)?.GetComponent<T>();

    public SceneObject? GetOpenUI(string uiName) => openScreens.GetValueOrDefault(uiName);

    public bool CheckUIIsOpen(string uiName) => openScreens.ContainsKey(uiName);

    public int GetOpenUICount() => openScreens.Count;

    public void CloseUI(SceneObject screen) => CloseUI(screen.Name);

    public void CloseUI(string uiName)
    {
        if (!madeScreens.TryGetValue(uiName, out var screen)) return;

        screen.SetActive(false);
        openScreens.Remove(uiName);
        // Always, even if this screen hasn't stopped the clock, since some screens count on it.
        QBTimeScale.instance.Resume();
        DelegateMgr.Instance.handleDialog.Send();
    }

    public void CloseAllUI()
    {
        openScreens.Clear();
        foreach (var screen in madeScreens.Values) screen.Destroy();
        madeScreens.Clear();
        QBTimeScale.instance.Clear();
        DelegateMgr.Instance.handleDialog.Send();
    }

    public void CloseAllHUD()
    {
        hudRoot.DestroyChildren();
    }

    public void Clear()
    {
        CloseAllUI();
        CloseAllHUD();
    }

    private static SceneObject? CreateUI(string name, SceneObject layer)
    {
        if (!UIPath.Path.TryGetValue(name, out var path))
        {
            Log.Error($"UIPath has no screen \"{name}\".");
            return null;
        }
        if (Resources.Load<ObjectTemplate>(path) is not { } template)
        {
            Log.Error($"UIPath leads to \"{path}\", where there is no template.");
            return null;
        }
        var screen = template.Copy(layer);
        screen.Name = name;
        screen.SetActive(true);
        return screen;
    }
}
