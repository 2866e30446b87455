namespace KeepTheLamp;

public sealed partial class Tools
{
    private Routine? closeUp;

    /// <summary>Takes the place of a close-up that is running. The camera is left where it is, moved by hand only.</summary>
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
