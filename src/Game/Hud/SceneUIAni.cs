namespace KeepTheLamp;

/// <summary>Slides the controls off the screen while there is a scene to watch.</summary>
public sealed class SceneUIAni : Component
{
    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.upGradeSafehouse, UpdateUI);
        Listen(DelegateMgr.Instance.onHideMianUI, UpdateUI);
    }

    private void UpdateUI(bool isHidden)
    {
        GetComponent<CanvasGroup>()!.isTouchable = !isHidden;
        GetComponent<Animator>()!.Play(isHidden ? "UI_close_Animation" : "UI_open_Animation");
    }
}
