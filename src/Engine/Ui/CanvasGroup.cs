namespace KeepTheLamp.Engine;

/// <summary>Fades or blocks its object with all that hangs on it.</summary>
public sealed class CanvasGroup : Component
{
    public float alpha = 1;

    /// <summary>Off: fingers go through to what lies below.</summary>
    public bool isTouchable = true;

    /// <summary>Off: buttons and the like show that they can't be used.</summary>
    public bool isInteractable = true;
}
