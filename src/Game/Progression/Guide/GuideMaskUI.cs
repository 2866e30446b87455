namespace KeepTheLamp;

/// <summary>All that the guide shows, on a canvas of its own over the screens: the mask, the pointer and the words.</summary>
public sealed class GuideMaskUI : Component
{
    public GuideMask guideMask;
    public GuideItem guideItem;
    public GuideDialogUI dialog;

    public SceneObject? Target { get; private set; }

    public void SetTarget(SceneObject target, GuideInfo step)
    {
        Target = target;
        var wantsClick = step.Kind == GuideType.Click;
        guideItem.Show(target, step.pinter, wantsClick);
        if (step.forceMask == 1 && target.Transform is RectTransform open) guideMask.SetTarget(open);
        if (step.dialogType == 1) dialog.SetText(step.content, stays: wantsClick || step.forceMask == 1);
    }

    /// <summary>Points at the button that closes a screen, without mask and words.</summary>
    public void ShowWayOut(SceneObject exit)
    {
        Target = exit;
        guideItem.Show(exit, layout: "", wantsClick: true);
    }

    public void Close()
    {
        if (!guideItem.SceneObject.IsActiveSelf) return;

        Target = null;
        guideMask.SetTarget(null);
        guideItem.Hide();
        dialog.Close();
    }

    public void OnClickSkip()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        GuideMgr.Instance.SkipCurGuide();
    }
}
