namespace KeepTheLamp;

/// <summary>Writes the width of its object's label into the log. It helps when making a template.</summary>
public sealed class DynamicTFWidth : Component
{
    protected override void OnStart()
    {
        var bounds = GetComponent<Text>()!.Bounds;
        Log.Info($"Max: {bounds.Max}");
        Log.Info($"Min: {bounds.Min}");
    }
}
