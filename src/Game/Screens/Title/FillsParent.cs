namespace KeepTheLamp;

/// <summary>Makes a picture just large enough to cover its parent on any shape of screen.</summary>
public sealed class FillsParent : Component, IOnCanvas
{
    protected override void OnActive() => Fill();

    protected override void OnFrame() => Fill();

    private void Fill()
    {
        if (SceneObject.Parent is not { Transform: RectTransform parent }) return;
        var grown = parent.Size / SceneObject.Rect.Size;
        Transform.LocalScale = new Vector2(MathF.Max(grown.X, grown.Y));
    }
}
