namespace KeepTheLamp;

/// <summary>Put into each scene, to notice when it goes.</summary>
public sealed class QuillBoxOnSceneDestoryHandler : Component
{
    protected override void OnDestroy() => QuillBoxFacade.OnSceneGone();
}
