namespace KeepTheLamp;

/// <summary>What is gone once the switch is thrown, such as the way out.</summary>
public sealed class FinalFightHideTarget : FinalFightListener
{
    /// <summary>Without one, it hides itself.</summary>
    public SceneObject? target;

    protected override void OnFightStart() => (target != null ? target : SceneObject).SetActive(false);
}
