namespace KeepTheLamp;

/// <summary>
/// Base of the conditions for the things that the hero says to himself. Each has a pause, so that he doesn't repeat himself too often.
/// </summary>
public abstract class ActorTipsCheckLogicBasic
{
    private const int Wordings = 3;

    private float secondsBetweenTips;
    private float secondsBetweenChecks;
    private string textKey = "";
    private double lastShowTime = double.NegativeInfinity;
    private double lastCheckTime = double.NegativeInfinity;

    /// <param name="showGapTime">The seconds until he can say it again.</param>
    /// <param name="checkGapTime">The seconds between two checks of the condition.</param>
    public ActorTipsCheckLogicBasic InitCommonProperty(float showGapTime, string key, float checkGapTime)
    {
        (secondsBetweenTips, textKey, secondsBetweenChecks) = (showGapTime, key, checkGapTime);
        return this;
    }

    /// <returns>Whether he says it now.</returns>
    public bool RunCheckLogic(double now)
    {
        if (now - lastShowTime < secondsBetweenTips || now - lastCheckTime < secondsBetweenChecks) return false;

        lastCheckTime = now;
        if (!IsCanShow()) return false;

        lastShowTime = now;
        return true;
    }

    public string GetTipsText() => QuillBoxFacade.I18N.GetText($"{textKey}_{Dice.Range(0, Wordings)}");

    protected abstract bool IsCanShow();
}
