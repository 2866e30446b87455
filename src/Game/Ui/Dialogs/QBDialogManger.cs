namespace KeepTheLamp;

/// <summary>
/// Opens the dialogs of the survival game, by class or by name. The game clock stands still while one is open.
/// Screens have their own manager, <see cref="UIMgr"/>.
/// </summary>
public sealed class QBDialogManger : Singleton<QBDialogManger>
{
    public const string Folder = "Prefab/GUI/Dialogs/";

    private readonly ObjectTemplate dialogWrap = Resources.Load<ObjectTemplate>("Prefab/GUI/DialogWrap")!;
    private readonly SceneObject dialogRoot = UIRoot.Layer("DialogRoot/NormalUI");
    private readonly Dictionary<string, QBDialogWrap> madeDialogs = [];
    private readonly HashSet<string> openDialogs = [];

    public bool CheckDialogIsOpen(string name) => openDialogs.Contains(name);

    public int GetOpenUICount() => openDialogs.Count;

    /// <summary>Opens the dialog whose name is that of the class.</summary>
    public T Open<T>() where T : QBDialogBasic => Open<T>(dialog => dialog.OnShow());

    /// <param name="show">Passes the arguments: <c>dialog => dialog.OnShow(question, agree)</c>.</param>
    public T Open<T>(Action<T> show) where T : QBDialogBasic =>
        Pop(typeof(T).Name, SoundManger.FX.GUI_open, dialog => show((T)dialog)) as T
        ?? throw new InvalidOperationException($"No template holds a {typeof(T).Name}.");

    /// <returns>The dialog. If no template has this name, it is null, and a line is logged.</returns>
    public QBDialogBasic? PopDialog(string name, SoundManger.FX fx = SoundManger.FX.GUI_open) =>
        Pop(name, fx, dialog => dialog.OnShow());

    public QBDialogBasic? PopDialog<T>(string name, T arg1) =>
        Pop(name, SoundManger.FX.GUI_open, dialog => Taking<IShow<T>>(dialog)?.OnShow(arg1));

    public QBDialogBasic? PopDialog<T, U>(string name, T arg1, U arg2) =>
        Pop(name, SoundManger.FX.GUI_open, dialog => Taking<IShow<T, U>>(dialog)?.OnShow(arg1, arg2));

    public QBDialogBasic? PopDialog<T, U, V>(string name, T arg1, U arg2, V arg3) =>
        Pop(name, SoundManger.FX.GUI_open, dialog => Taking<IShow<T, U, V>>(dialog)?.OnShow(arg1, arg2, arg3));

    /// <summary>Makes a large dialog before it is needed, at the beginning of a scene, when nobody notices the pause.</summary>
    public void Prepare(string name)
    {
        if (!CheckDialogIsOpen(name)) GetOrCreateDialogByTemplateName(name)?.dialogWrap.SceneObject.SetActive(false);
    }

    public void CloseDialog(string name)
    {
        if (madeDialogs.TryGetValue(name, out var wrap)) CloseDialog(wrap.target);
    }

    public void CloseDialog(QBDialogBasic dialog)
    {
        var name = dialog.SceneObject.Name;
        dialog.OnHide();
        dialog.SubComponentOnHide();
        if (dialog.isNotCacheTemplate)
        {
            dialog.dialogWrap.SceneObject.Destroy();
            madeDialogs.Remove(name);
        }
        else dialog.dialogWrap.SceneObject.SetActive(false);

        openDialogs.Remove(name);
        HideCoveredDialogs();
        QBTimeScale.instance.Resume();
        DelegateMgr.Instance.handleDialog.Send();
    }

    /// <summary>Forgets all dialogs without closing them, when the scene changes.</summary>
    public void Clear()
    {
        QBTimeScale.instance.Clear();
        foreach (var wrap in madeDialogs.Values) wrap.SceneObject.Destroy();
        madeDialogs.Clear();
        openDialogs.Clear();
        DelegateMgr.Instance.handleDialog.Send();
    }

    private QBDialogBasic? Pop(string name, SoundManger.FX fx, Action<QBDialogBasic> show)
    {
        if (GetOrCreateDialogByTemplateName(name) is not { } dialog) return null;

        dialog.dialogWrap.SceneObject.SetActive(true);
        dialog.dialogWrap.SceneObject.MoveToLastSibling();
        // The clock is stopped before the dialog is shown, since a dialog that closes at once lets it go on again.
        if (openDialogs.Add(name)) QBTimeScale.instance.Pause();
        HideCoveredDialogs();
        ButtonEvents.Play(fx);
        DelegateMgr.Instance.handleDialog.Send();

        dialog.Show(show);
        if (!dialog.isNotUseShowAnimation) PlayShowAnimation(dialog.Transform);
        return dialog;
    }

    private void HideCoveredDialogs()
    {
        var isCovered = false;
        foreach (var child in dialogRoot.Children.Reverse())
        {
            if (child.GetComponent<QBDialogWrap>() is not { } wrap || !CheckDialogIsOpen(wrap.target.SceneObject.Name)) continue;

            wrap.group.alpha = isCovered ? 0 : 1;
            isCovered |= wrap.target.hidesDialogsBelow;
        }
    }

    private QBDialogBasic? GetOrCreateDialogByTemplateName(string name)
    {
        if (madeDialogs.TryGetValue(name, out var known) && known != null) return known.target;
        if (Resources.Load<ObjectTemplate>(Folder + name) is not { } template)
        {
            Log.Error($"There is no dialog \"{name}\".");
            return null;
        }

        var wrap = dialogWrap.Copy<QBDialogWrap>(dialogRoot);
        wrap.SceneObject.Name = "Wrap_" + name;
        var dialog = template.Copy<QBDialogBasic>(wrap.SceneObject);
        dialog.SceneObject.Name = name;
        wrap.SetTarget(dialog);
        dialog.Initialize();
        madeDialogs[name] = wrap;
        return dialog;
    }

    private static T? Taking<T>(QBDialogBasic dialog) where T : class
    {
        if (dialog is T taking) return taking;
        Log.Error($"{dialog.GetType().Name} does not take what it was opened with: {typeof(T)}");
        return null;
    }

    private static void PlayShowAnimation(Transform dialog)
    {
        dialog.KillTweens();
        dialog.LocalScale = new Vector2(0.7f);
        dialog.TweenScale(1, seconds: 0.3f).Ease(Ease.OutBack).Unscaled();
    }
}
