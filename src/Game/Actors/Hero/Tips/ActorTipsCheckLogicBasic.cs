namespace KeepTheLamp;

/// <summary>Decides when the hero says one kind of thing to himself, and not too often.</summary>
public abstract class ActorTipsCheckLogicBasic
{
    private const int Wordings = 3;

    private float mShowGapTime;
    private float mCheckGapTime;
    private string mI18NKey = "";
    private double mLastShowTime = double.NegativeInfinity;
    private double mLastCheckTime = double.NegativeInfinity;

    /// <param name="showGapTime">Seconds until he says it again.</param>
    /// <param name="checkGapTime">Seconds until he thinks of it again.</param>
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
