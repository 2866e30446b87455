namespace KeepTheLamp;

/// <summary>Makes scenery look far away: it moves along with the camera by a part of its way.</summary>
public sealed class Distant : Component
{
    /// <summary>The size and height of the camera for which the scenery was drawn: the widest view, on the ground floor.</summary>
    private const float UsualSize = 7.5f, UsualHeight = 2.5f;

    /// <summary>The share of the camera's way: 0 for things in the street, 1 for the sky.</summary>
    public Vector2 share = Vector2.One;

    /// <summary>Whether it has the same size at every zoom.</summary>
    public bool ignoresZoom;

    /// <summary>The speed of clouds, in units a second.</summary>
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
