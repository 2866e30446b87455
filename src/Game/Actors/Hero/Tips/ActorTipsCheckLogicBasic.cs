namespace KeepTheLamp;

/// <summary>
/// Base of the conditions for the things that the hero says to himself. Each has a pause, so that he doesn't repeat himself too often.
/// </summary>
public abstract class ActorTipsCheckLogicBasic
{
    private const int Wordings = 3;

    private float mShowGapTime;
    private float mCheckGapTime;
    private string mI18NKey = "";
    private double mLastShowTime = double.NegativeInfinity;
    private double mLastCheckTime = double.NegativeInfinity;

    /// <param name="showGapTime">The seconds until he can say it again.</param>
    /// <param name="checkGapTime">The seconds between two checks of the condition.</param>
    public ActorTipsCheckLogicBasic InitCommonProperty(float showGapTime, string key, float checkGapTime)
    {
        (mShowGapTime, mI18NKey, mCheckGapTime) = (showGapTime, key, checkGapTime);
        return this;
    }

    /// <returns>Whether he says it now.</returns>
    public bool RunCheckLogic(double now)
    {
        if (now - mLastShowTime < mShowGapTime || now - mLastCheckTime < mCheckGapTime) return false;

        mLastCheckTime = now;
        if (!IsCanShow()) return false;

        mLastShowTime = now;
        return true;
    }

    public string GetTipsText() => QuillBoxFacade.I18N.GetText($"{mI18NKey}_{Dice.Range(0, Wordings)}");

    protected abstract bool IsCanShow();
}
