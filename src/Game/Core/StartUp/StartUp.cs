namespace KeepTheLamp;

/// <summary>
/// The first thing that runs. It loads the texts, and starts the connection to the store and the content update.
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
