/*
 * Lays the frames of an animator's states out on one PNG sheet. Draw reads the words, has
 * MakeAnimator copy the template into the world, and refuses unknown states before Write starts.
 * Write first settles the size of a frame, for a scene template through AimCamera, then poses and
 * draws frame after frame. They share one animator: DrawFrame captures whatever Pose set last, so
 * the two must run in turn.
 */
using System.Globalization;
using SkiaSharp;

namespace KeepTheLamp.Look;

/// <summary>
/// A template in motion, frame beside frame, one row for each state or clip: "clip Prefab/Actor/Looks/Player1 out.png play=Walk,Idel".
/// "count=12" says how many frames, "machine=Animation/Person" gives it an animator, and "isWeak=true" sets a parameter.
/// </summary>
internal sealed class ClipStrip(Animator animator, string[] states, int count)
{
    private const int SheetWidth = 2000;
    private const int Caption = 18;
    private const float MarkGap = 0.25f;

    /// <summary>
    /// A setting with any other key is handed to the animator as a parameter.
    /// </summary>
    private static readonly string[] ownSettings = ["play", "count", "machine", "size", "language"];

    private readonly bool isUi = animator.Transform is RectTransform;
    /// <summary>
    /// In world units, and set only by AimCamera. For a UI template it keeps no width, so DrawFrame
    /// draws no ground marks there.
    /// </summary>
    private Area view;

    public static void Draw(string[] words)
    {
        ComponentTypes.Add(typeof(GlobalConfig).Assembly);
        if (Options.Read(words) is not { } options || !options.Settings.TryGetValue("play", out var states))
        {
            Log.Error("Say which template, a file, and play=STATE,STATE; perhaps count=12, machine=PATH and PARAMETER=VALUE");
            return;
        }
        if (MakeAnimator(options) is not { } animator) return;

        var count = int.Parse(options.Settings.GetValueOrDefault("count", "8"));
        if (states.Split(',').FirstOrDefault(state => !animator.HasState(state)) is { } unknown)
            Log.Error($"There is no state or clip \"{unknown}\".");
        else new ClipStrip(animator, states.Split(','), count).Write(options.File);
    }

    private static Animator? MakeAnimator(Options options)
    {
        if (Load<ObjectTemplate>(options.What) is not { } template) return null;
        var animator = template.Root.GetComponentBelow<Animator>(inactiveToo: true) ?? template.Root.AddComponent<Animator>();
        if (options.Settings.TryGetValue("machine", out var machine)) animator.machine = Load<StateMachine>(machine);
        // Written to the template before it is copied, so that the copy starts with them. The
        // leading space parts each setting from what stands before it.
        animator.values += string.Concat(options.Settings.ExceptBy(ownSettings, set => set.Key).Select(set => $" {set.Key}={set.Value}"));
        // The animator is put at each moment by hand, so that it sends no event.
        animator.enabled = false;
        var copy = template.Copy(template.Root.Transform is RectTransform ? GamePicture.MakeCanvas() : null);
        return copy.GetComponentBelow<Animator>(inactiveToo: true);
    }

    private static T? Load<T>(string path) where T : Asset
    {
        var asset = Resources.Load<T>(path);
        if (asset is null) Log.Error(Resources.WhyMissing(typeof(T), path));
        return asset;
    }

    private void Write(string file)
    {
        var cell = isUi ? App.ScreenSize / 3 : AimCamera();
        var (width, height) = ((int)cell.X, (int)cell.Y);
        // On a screen of 1280x720 a UI frame is 426x240: 2000 / 426 gives 4 columns, and 8 frames
        // take (8 + 3) / 4 = 2 rows. A frame wider than the sheet still gets one column.
        var columns = Math.Clamp(SheetWidth / width, 1, count);
        var rows = (count + columns - 1) / columns;
        using var sheet = new SKBitmap(columns * width, states.Length * rows * (height + Caption));
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.Black);
        foreach (var (row, state) in states.Index())
        {
            for (var i = 0; i < count; i++)
            {
                Pose(state, i);
                // Each state has its own block of rows: with 2 rows of 258 pixels, frame 5 of the
                // second state starts at (1 * 2 + 1) * 258 = 774.
                var top = (row * rows + i / columns) * (height + Caption);
                DrawFrame(canvas, SKRect.Create(i % columns * width, top, width - 1, height));
            }
        }
        using var png = sheet.Encode(SKEncodedImageFormat.Png, 90);
        File.WriteAllBytes(file, png.ToArray());
    }

    /// <summary>From the beginning to the end, both included.</summary>
    private void Pose(string state, int frame) => animator.Play(state, frame / Math.Max(1f, count - 1));

    /// <summary>Moves the camera so that all frames fit, and returns the size of one frame in pixels.</summary>
    private Vector2 AimCamera()
    {
        // These two corners keep the area at least 1 wide and 0.65 high even without a sprite, so
        // its height can be divided by below.
        List<Vector2> corners = [animator.Transform.Position - new Vector2(0.5f, 0.15f), animator.Transform.Position + new Vector2(0.5f)];
        foreach (var state in states)
        {
            for (var i = 0; i < count; i++)
            {
                Pose(state, i);
                corners.AddRange(animator.SceneObject.GetComponentsBelow<Sprite>().SelectMany(GamePicture.Corners));
            }
        }
        var (min, max) = (corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));
        view = new Area(min, max - min);
        GamePicture.MakeCamera((min + max) / 2, view.Size.Y / 2);
        // Scales the view to a height of 280 pixels: 2 by 1.4 units become 400x280. The screen
        // takes the same size, so a capture keeps its proportions in the frame.
        return App.ScreenSize = Vector2.Round(view.Size * (280 / view.Size.Y));
    }

    private void DrawFrame(SKCanvas canvas, SKRect place)
    {
        World.Step(0);
        using var picture = SKImage.FromEncodedData(Screen.Capture());
        canvas.DrawImage(picture, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));

        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        using var font = new SKFont(SKTypeface.Default, 12);
        var caption = string.Create(CultureInfo.InvariantCulture, $"{animator.ClipName} {animator.Progress * animator.ClipLength:0.00}");
        canvas.DrawText(caption, place.Left + 3, place.Bottom + 13, SKTextAlign.Left, font, ink);
        // At progress 0.5 and stride 1.2 the ground has moved 0.6, so the first mark stands at
        // 0.25 - 0.1 = 0.15.
        if (animator.Stride == 0) return;

        // The ground goes by: a planted foot stays above its mark.
        for (var x = MarkGap - animator.Progress * animator.Stride % MarkGap; x < view.Size.X; x += MarkGap)
            canvas.DrawRect(place.Left + x / view.Size.X * place.Width, place.Bottom - 8, 1, 8, ink);
    }
}
