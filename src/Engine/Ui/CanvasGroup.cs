namespace KeepTheLamp.Engine;

/// <summary>Fades its object together with all objects below it, or makes all of them deaf to fingers.</summary>
public sealed class CanvasGroup : Component
{
    public float alpha = 1;

    /// <summary>When false, fingers touch what lies behind.</summary>
    public bool isTouchable = true;

    /// <summary>When false, buttons and other controls can't be used, and look so.</summary>
    public bool isInteractable = true;

    /// <summary>Nothing of it shows yet, but its pictures are drawn in the background.</summary>
    internal bool OnlyGetsReady { get; set; }
}
