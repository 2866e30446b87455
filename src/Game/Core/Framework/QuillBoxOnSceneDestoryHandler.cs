namespace KeepTheLamp;

/// <summary>Lies in each scene, to notice when the scene ends.</summary>
public sealed class QuillBoxOnSceneDestoryHandler : Component
{
    protected override void OnDestroy() => QuillBoxFacade.OnSceneGone();
}
