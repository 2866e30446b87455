namespace KeepTheLamp;

/// <summary>Slides the controls out of the picture while there is something to watch.</summary>
public sealed class SceneUIAni : Component
{
    protected override void OnActive()
    {
        DelegateMgr.Instance.upGradeSafehouse += UpdateUI;
        DelegateMgr.Instance.onHideMianUI += UpdateUI;
    }

    protected override void OnInactive()
    {
        DelegateMgr.Instance.upGradeSafehouse -= UpdateUI;
        DelegateMgr.Instance.onHideMianUI -= UpdateUI;
    }

    private void UpdateUI(bool isHidden)
    {
        GetComponent<CanvasGroup>()!.isTouchable = !isHidden;
        GetComponent<Animator>()!.Play(isHidden ? "UI_close_Animation" : "UI_open_Animation");
    }
}
