using KeepTheLamp.Tests;

namespace KeepTheLamp.Look;

/// <summary>Pictures of the game as a player would see it, without a window.</summary>
internal static class GamePicture
{
    private static readonly Color card = Color.Parse("#294650");

    /// <summary>With "day=5" or "hour=22" the scene is part of a run of a player who has logged in; otherwise it stands alone.</summary>
    public static void DrawScene(string[] words)
    {
        if (Options.Read(words) is not { IsInRun: true } options)
        {
            Draw(words, name => Scenes.Load(name));
            return;
        }
        using var game = new LoggedInGame(options.Language, options.Width, options.Height);
        game.NewRun().OnDay(options.Day, options.Hour);
        if (options.What == GlobalConfig.SCENE_MAIN) game.EnterSafeHouse();
        else if (options.What == GlobalConfig.SCENE_GAME) game.EnterStory();
        else game.Enter(options.What);
        game.Step(options.Frames / 60f);
        File.WriteAllBytes(options.File, Screen.Capture());
    }

    /// <summary>A template of the UI lies in the middle of the screen, one of the scene fills it.</summary>
    public static void DrawTemplate(string[] words) => Draw(words, path =>
    {
        if (Resources.Load<ObjectTemplate>(path) is not { } template) Log.Error(Resources.WhyMissing(typeof(ObjectTemplate), path));
        else if (template.Root.Transform is RectTransform) template.Copy(MakeCanvas());
        else Show(template.Copy());
    });

    /// <summary>Draws the film at the second that "frames" means.</summary>
    public static void DrawFilm(string[] words) => Draw(words, path =>
    {
        var player = new SceneObject("Film", MakeCanvas(), isUi: true).AddComponent<FilmPlayer>();
        player.SceneObject.Rect.SizeDelta = new Vector2(1280, 720);
        player.clip = Resources.Load<ObjectTemplate>(path);
        player.Play();
    });

    public static void DrawArt(string[] words) => Draw(words, path =>
    {
        var sprite = new SceneObject("Art").AddComponent<Sprite>();
        sprite.image = Resources.Load<Picture>(path);
        if (sprite.image == null) Log.Error(Resources.WhyMissing(typeof(Picture), path));
        Show(sprite.SceneObject);
    });

    private static void Draw(string[] words, Action<string> make)
    {
        if (Options.Read(words) is not { } options)
        {
            Faults.Tell("Say what to draw, and perhaps a file, size=1920x1080, frames=60, language=en");
            return;
        }
        ComponentTypes.Add(typeof(GlobalConfig).Assembly);
        make(options.What);
        for (var i = 0; i < options.Frames; i++) World.Step(1 / 60f);
        File.WriteAllBytes(options.File, Screen.Capture());
    }

    public static SceneObject MakeCanvas()
    {
        MakeCamera(Vector2.Zero, 5);
        var canvas = new SceneObject("Canvas", isUi: true);
        canvas.AddComponent<Canvas>();
        return canvas;
    }

    /// <summary>Draws the template as large as it fits on the screen.</summary>
    private static void Show(SceneObject shown)
    {
        var corners = shown.GetComponentsBelow<Sprite>().SelectMany(Corners).ToList();
        if (corners.Count == 0) corners.Add(shown.Transform.Position);
        var (min, max) = (corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));
        var size = (max - min) / 2 * 1.1f;
        MakeCamera((min + max) / 2, MathF.Max(0.5f, MathF.Max(size.Y, size.X * App.ScreenSize.Y / App.ScreenSize.X)));
    }

    public static IEnumerable<Vector2> Corners(Sprite sprite)
    {
        var area = sprite.LocalArea;
        Vector2[] corners = [area.Min, area.Max, new(area.Min.X, area.Max.Y), new(area.Max.X, area.Min.Y)];
        return corners.Select(sprite.Transform.PointToWorld);
    }

    public static void MakeCamera(Vector2 middle, float size)
    {
        var camera = new SceneObject("Camera").AddComponent<Camera>();
        camera.Transform.Position = middle;
        camera.size = size;
        camera.background = card;
    }
}
