namespace KeepTheLamp;

/// <summary>Shows something a while after this object became active.</summary>
public sealed class UIDelayPlayer : Component
{
    public float delay;
    public SceneObject? target;

    /// <summary>Whether the time also runs while the game is paused.</summary>
    public bool UnscaleTime;

    protected override void OnActive() => StartOver();

    public void StartOver()
    {
        if (target == null) return;
        target.SetActive(false);
        StopRoutines();
        StartRoutine(ShowLater(target));
    }

    private IEnumerator<Wait> ShowLater(SceneObject hidden)
    {
        yield return UnscaleTime ? Wait.RealSeconds(delay) : Wait.Seconds(delay);
        hidden.SetActive(true);
    }
}
