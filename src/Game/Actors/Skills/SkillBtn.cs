namespace KeepTheLamp;

/// <summary>
/// The button that opens the skills, in the first city from the second week on. After the talk about them it glows until it is pressed.
/// </summary>
public sealed class SkillBtn : Component
{
    private const int FirstDay = 7;

    /// <summary>The step of the guide that ends when the glowing button is pressed.</summary>
    private const short HaloGuide = 501;

    public Image haloImg;

    public void CheckShow()
    {
        var isShown = Current.Run.date.day >= FirstDay || RoundMgr.Instance.GetCurRoundID() >= 2;
        SceneObject.SetActive(isShown);
        if (isShown && !haloImg.SceneObject.IsActive) DefendGuideMgr.Instance.TryActiveGuide(DefendGuideEntryType.SkillBtnUnlock, 0);
    }

    public void OnClickSkillIcon()
    {
        if (haloImg.SceneObject.IsActive)
        {
            haloImg.SceneObject.SetActive(false);
            DefendGuideMgr.Instance.OnGuideFinish(HaloGuide);
        }
        UIMgr.Instance.Open<SkillUI>();
    }

    protected override void OnCreate()
    {
        Listen(DelegateMgr.Instance.onDayChange, CheckShow);
        Listen(DelegateMgr.Instance.onDefendGuideBrocast, OnDefendGuide);
    }

    protected override void OnStart() => CheckShow();

    protected override void OnFrame()
    {
        if (haloImg.SceneObject.IsActive) haloImg.Transform.LocalScale = new Vector2(0.9f + 0.1f * MathF.Sin((float)Time.Now * 6));
    }

    private void OnDefendGuide(DefendGuideBrocastType type, bool isActive, int param)
    {
        if (type == DefendGuideBrocastType.SkillBtn) haloImg.SceneObject.SetActive(true);
    }
}
