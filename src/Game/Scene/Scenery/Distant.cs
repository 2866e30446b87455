namespace KeepTheLamp;

/// <summary>What is far away goes part of the way with the camera.</summary>
public sealed class Distant : Component
{
    /// <summary>The camera for which the scenery is laid out: it looks at somebody on the ground from as far as it can.</summary>
    private const float UsualSize = 7.5f, UsualHeight = 2.5f;

    /// <summary>Of the camera's way: 0 for what stands in the street, 1 for the sky.</summary>
    public Vector2 share = Vector2.One;

    /// <summary>It looks the same at every zoom.</summary>
    public bool ignoresZoom;

    /// <summary>Units a second, for clouds.</summary>
    public float drift;

    private Vector2 home;

    protected override void OnStart()
    {
        home = Transform.LocalPosition;
        OnLateFrame();
    }

    protected override void OnLateFrame()
    {
        if (Camera.Main is not { } camera) return;

        home.X += drift * Time.Delta;
        var eye = Transform.Parent!.PointToLocal(camera.Transform.Position);
        var usual = new Vector2(0, UsualHeight);
        var scale = ignoresZoom ? camera.size / UsualSize : 1;
        Transform.LocalScale = new Vector2(scale);
        Transform.LocalPosition = usual + (home - usual) * scale + (eye - usual) * share;
    }
}
