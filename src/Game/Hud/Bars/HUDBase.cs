namespace KeepTheLamp;

/// <summary>A panel of the UI that stays over something in the scene, and changes its size with the zoom.</summary>
public class HUDBase : Component
{
    /// <summary>At this size of the camera the panel is as large as in its template.</summary>
    private const float UsualCameraSize = 4.7f;

    private Vector2 offset;

    protected Transform? targetObject { get; private set; }

    public virtual void SetFollowTarget(Transform target) => targetObject = target;

    /// <param name="fromTarget">The place of the panel as seen from its target, in units.</param>
    public void SetOffset(Vector2 fromTarget) => offset = fromTarget;

    protected override void OnLateFrame()
    {
        if (targetObject == null) SceneObject.Destroy();
        else if (Camera.Main is { } camera)
        {
            Transform.LocalPosition = Canvases.SceneToLocal(SceneObject.Parent!.Rect, targetObject.Position + offset);
            Transform.LocalScale = new Vector2(UsualCameraSize / camera.size);
        }
    }
}
