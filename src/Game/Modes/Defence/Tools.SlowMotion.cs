namespace KeepTheLamp;

// The slow close-up at the end of a fight.
public sealed partial class Tools
{
    private Routine? closeUp;

    /// <summary>Plays a <see cref="CloseUp"/>, in place of one that is running. Afterwards the camera stays there.</summary>
    public void PlaySlowMotionOnTarget(Transform targetTrans, Action finishCallBack)
    {
        ClearSlowMotion();
        closeUp = StartRoutine(CloseUp.Play(targetTrans.Position, () =>
        {
            ClearSlowMotion();
            finishCallBack();
        }));
    }

    public void ClearSlowMotion()
    {
        if (closeUp == null) return;

        closeUp.Stop();
        closeUp = null;
        CloseUp.End();
    }
}
