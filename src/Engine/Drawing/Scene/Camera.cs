using System.Runtime.InteropServices;

namespace KeepTheLamp.Engine;

/// <summary>Shows a part of the scene: its object's position is the middle of the picture.</summary>
public sealed class Camera : Component
{
    private static readonly List<Camera> active = [];

    /// <summary>Half the height that it shows, in units.</summary>
    public float size = 5;

    /// <summary>Cameras with a greater depth draw over the others.</summary>
    public float depth;

    /// <summary>The layers that the camera shows; all when the list is empty.</summary>
    public List<string> layers = [];

    /// <summary>False for a camera that only gives a canvas its place.</summary>
    public bool showsScene = true;

    /// <summary>Whether the picture is cleared first. False for a camera that draws over those before it.</summary>
    public bool clears = true;

    public Color background = Color.Parse("#12151d");

    /// <summary>Draws into this picture instead of the screen.</summary>
    public LivePicture? target;

    private readonly DrawList scene = new();

    /// <summary>The camera that draws first on the screen: the one that shows the scene.</summary>
    public static Camera? Main
    {
        get
        {
            Camera? main = null;
            foreach (var camera in active)
            {
                if (camera is { target: null, showsScene: true } && (main is null || camera.depth < main.depth)) main = camera;
            }
            return main;
        }
    }

    /// <summary>The part of the world that the camera shows, in units.</summary>
    public Area View
    {
        get
        {
            var half = new Vector2(size * PictureSize.X / PictureSize.Y, size);
            return new Area(Transform.Position - half, 2 * half);
        }
    }

    private Vector2 PictureSize => target?.Size ?? App.ScreenSize;

    /// <summary>In pixels, from the lower left.</summary>
    public Vector2 WorldToScreen(Vector2 world) => Vector2.Transform(world, ToPixels(PictureSize));

    public Vector2 ScreenToWorld(Vector2 pixel) =>
        Matrix3x2.Invert(ToPixels(PictureSize), out var back) ? Vector2.Transform(pixel, back) : Transform.Position;

    /// <summary>First the ones that draw into pictures, since the others may show these.</summary>
    internal static void DrawAll(Painter screen, Vector2 size)
    {
        // Sorted in each frame, since depths may have changed.
        active.Sort(static (one, other) => one.depth.CompareTo(other.depth));
        foreach (var camera in active)
        {
            if (camera.target is { } picture) picture.Draw(screen, camera);
        }
        foreach (var camera in active)
        {
            if (camera is { target: null, showsScene: true }) camera.Draw(screen, size);
        }
    }

    internal void Draw(Painter painter, Vector2 picture)
    {
        if (clears) painter.Clear(background);
        painter.View = ToPixels(picture) * new Matrix3x2(1, 0, 0, -1, 0, picture.Y);
        painter.Zoom = picture.Y / (2 * size) * Sprite.UnitsPerPixel;
        var mask = layers.Count == 0 ? -1 : Layers.Mask(CollectionsMarshal.AsSpan(layers));
        var light = GetComponent<CameraLight>();
        scene.Fill(Scenes.Roots, mask, painter.Surroundings);
        scene.Draw(painter, light == null ? Color.White : light.Shown);
    }

    protected override void OnActive() => active.Add(this);

    protected override void OnInactive() => active.Remove(this);

    protected override void OnDestroy() => target?.Dispose();

    /// <summary>From units to pixels, y up.</summary>
    internal Matrix3x2 ToPixels(Vector2 picture)
    {
        var place = Matrix3x2.CreateTranslation(-Transform.Position);
        if (Transform.Angle != 0) place *= Matrix3x2.CreateRotation(-Transform.Angle * (MathF.PI / 180));
        place *= Matrix3x2.CreateScale(picture.Y / (2 * size));
        return place * Matrix3x2.CreateTranslation(picture / 2);
    }
}
