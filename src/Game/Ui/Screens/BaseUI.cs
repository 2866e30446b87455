namespace KeepTheLamp;

/// <summary>Base of the screens that <see cref="UIMgr"/> opens. When one opens, its "ContentPanel" grows into place.</summary>
public abstract class BaseUI : BaseView
{
    public bool useAnimation = true;

    protected Transform? contentTransform;

    protected bool isAnimating;

    public virtual void Close()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        UIMgr.Instance.CloseUI(SceneObject);
        isAnimating = false;
    }

    /// <summary>Closes the screen after a short animation.</summary>
    public virtual void PlayCloseAni()
    {
        if (contentTransform == null) return;
        CloseStart();
        contentTransform.LocalScale = Vector2.One;
        contentTransform.TweenScale(0.9f, seconds: 0.1f).Ease(Ease.InBack).Unscaled().Then(CloseFinish);
    }

    protected override void OnCreate() => contentTransform = SceneObject.Find("ContentPanel")?.Transform;

    protected override void OnActive()
    {
        if (!useAnimation || contentTransform == null) return;
        isAnimating = true;
        contentTransform.KillTweens();
        contentTransform.LocalScale = new Vector2(0.8f);
        contentTransform.TweenScale(1, seconds: 0.3f).Ease(Ease.OutBack).Unscaled().Then(OpenFinish);
    }

    protected virtual void OpenFinish() => isAnimating = false;

    protected virtual void CloseStart() => isAnimating = true;

    protected virtual void CloseFinish()
    {
        isAnimating = false;
        Close();
    }
}
