namespace KeepTheLamp;

/// <summary>
/// The first thing that runs. It gives the game its words, and wakes the line to the store and whoever brings the content up to date.
/// </summary>
public sealed class StartUp : Component
{
    protected override void OnCreate()
    {
        PackagedTexts.Speak();
        _ = GameSDK.Instance;
        _ = GameManager.Instance;
    }
}
