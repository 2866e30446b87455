namespace KeepTheLamp;

/// <summary>The arrow beside a bar that appears for a moment when the value has fallen by much.</summary>
public sealed class GUIPropertyDropArrowFX : Component
{
    private const float ShowSeconds = 1.5f;

    /// <summary>The row of the table with the loss from which on the arrow appears.</summary>
    private const int DropRow = 14;

    public PlayerPropertyProgressBar.TYPE type;

    private int showArrowDropValue = 5;
    private int shownValue;
    private double hideTime;
    private Animator animator;

    protected override void OnStart()
    {
        animator = GetComponent<Animator>()!;
        if (OtherConfig.Instance.GetOtherInfo(DropRow) is { } row) showArrowDropValue = (int)row.value;
        shownValue = PlayerPropertyProgressBar.Read(type).Now;
    }

    protected override void OnFrame()
    {
        var value = PlayerPropertyProgressBar.Read(type).Now;
        // A rise isn't followed: after healing, only a value below the old low one shows the arrow again.
        if (Time.Now >= hideTime && shownValue - value >= showArrowDropValue)
        {
            shownValue = value;
            hideTime = Time.Now + ShowSeconds;
        }
        animator.SetBool("isShow", Time.Now < hideTime);
    }
}
