namespace KeepTheLamp;

/// <summary>A dialog that is opened with one argument, through <see cref="QBDialogManger.PopDialog{T}"/>.</summary>
public interface IShow<in T>
{
    void OnShow(T arg1);
}

public interface IShow<in T, in U>
{
    void OnShow(T arg1, U arg2);
}

public interface IShow<in T, in U, in V>
{
    void OnShow(T arg1, U arg2, V arg3);
}

/// <summary>Base of the survival game's dialogs. The component is on the root of the dialog's template.</summary>
public abstract class QBDialogBasic : BaseView
{
    /// <summary>Whether the scene behind the dialog stays bright.</summary>
    public bool isTransparencyCover;

    public bool isNotUseShowAnimation;

    /// <summary>Whether the dialog is made anew each time, instead of being kept.</summary>
    public bool isNotCacheTemplate;

    /// <summary>Whether the dialogs below are hidden meanwhile. They stay open.</summary>
    public bool hidesDialogsBelow;

    private readonly List<QBDialogComponent> pieces = [];

    internal QBDialogWrap dialogWrap;

    /// <summary>Called once, when the dialog is made.</summary>
    public virtual void Initialize() { }

    public virtual void OnShow() { }

    public virtual void OnHide() { }

    public void Close() => CloseWithFX(SoundManger.FX.GUI_Click);

    public void CloseWithFX(SoundManger.FX fx)
    {
        ButtonEvents.Play(fx);
        QBDialogManger.Instance.CloseDialog(this);
    }

    public void AddSubComponent(QBDialogComponent component)
    {
        pieces.Add(component);
        component.Initialize(this);
    }

    /// <summary>Calls OnShow, also that of the parts. What they listen to in it ends when the dialog closes.</summary>
    internal void Show(Action<QBDialogBasic> show) => DoAsActivating(() =>
    {
        show(this);
        SubComponentOnShow();
    });

    internal void SubComponentOnShow()
    {
        foreach (var component in pieces) component.OnShow();
    }

    internal void SubComponentOnHide()
    {
        foreach (var component in pieces) component.OnHide();
    }
}
