namespace KeepTheLamp;

/// <summary>The arrow beside a bar that appears for a moment when the value has fallen by much.</summary>
public sealed class GUIPropertyDropArrowFX : Component
{
    private const float DROP_ARROW_SHOW_TIME = 1.5f;

    /// <summary>The row of the table with the loss from which on the arrow appears.</summary>
    private const int DropRow = 14;

    public PlayerPropertyProgressBar.TYPE type;

    private int showArrowDropValue = 5;
    private int mLastCheckPropertyValue;
    private double hideTime;
    private Animator mAnimator;

    protected override void OnStart()
    {
        mAnimator = GetComponent<Animator>()!;
        if (OtherConfig.Instance.GetOtherInfo(DropRow) is { } row) showArrowDropValue = (int)row.value;
        mLastCheckPropertyValue = PlayerPropertyProgressBar.Read(type).Now;
    }

    protected override void OnFrame()
    {
        var value = PlayerPropertyProgressBar.Read(type).Now;
        if (Time.Now >= hideTime && mLastCheckPropertyValue - value >= showArrowDropValue)
            (mLastCheckPropertyValue, hideTime) = (value, Time.Now + DROP_ARROW_SHOW_TIME);
        mAnimator.SetBool("isShow", Time.Now < hideTime);
    }
}
