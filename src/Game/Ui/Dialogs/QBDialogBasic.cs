namespace KeepTheLamp;

/// <summary>A dialog that is opened with one thing, through <see cref="QBDialogManger.PopDialog{T}"/>.</summary>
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

/// <summary>A dialog of the survival game, on the root of its own template.</summary>
public abstract class QBDialogBasic : BaseView
{
    /// <summary>What lies behind it stays bright.</summary>
    public bool isTransparencyCover;

    public bool isNotUseShowAnimation;

    /// <summary>Made anew each time.</summary>
    public bool isNotCacheTemplate;

    /// <summary>It is a page of its own: the dialogs below stay open, but out of sight.</summary>
    public bool hidesDialogsBelow;

    private readonly List<QBDialogComponent> mAllSubComponentList = [];

    internal QBDialogWrap dialogWrap;

    /// <summary>Once, when the dialog is made.</summary>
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
        mAllSubComponentList.Add(component);
        component.Initialize(this);
    }

    internal void SubComponentOnShow()
    {
        foreach (var component in mAllSubComponentList) component.OnShow();
    }

    internal void SubComponentOnHide()
    {
        foreach (var component in mAllSubComponentList) component.Hide();
    }
}
