namespace KeepTheLamp;

/// <summary>Grows with its parent until nothing of that stays bare, whatever the shape of the screen.</summary>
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
