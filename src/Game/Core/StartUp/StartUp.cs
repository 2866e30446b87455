namespace KeepTheLamp;

/// <summary>The first thing that runs. It wakes the line to the store and whoever brings the content up to date.</summary>
public sealed class StartUp : Component
{
    protected override void OnCreate()
    {
        _ = GameSDK.Instance;
        _ = GameManager.Instance;
    }
}
