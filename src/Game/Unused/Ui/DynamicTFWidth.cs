namespace KeepTheLamp;

/// <summary>Writes into the log how much room the label beside it takes, for whoever makes a template.</summary>
public sealed class DynamicTFWidth : Component
{
    protected override void OnStart()
    {
        var bounds = GetComponent<Text>()!.Bounds;
        Log.Info($"Max: {bounds.Max}");
        Log.Info($"Min: {bounds.Min}");
    }
}
