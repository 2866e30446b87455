namespace KeepTheLamp;

/// <summary>Hides something when the airport fight begins, such as the exit.</summary>
public sealed class FinalFightHideTarget : FinalFightListener
{
    /// <summary>The hidden object; null for that of this component.</summary>
    public SceneObject? target;

    protected override void OnFightStart() => (target != null ? target : SceneObject).SetActive(false);
}
