using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>
/// Draws everything, in the window and off-screen alike. An area is in an object's own measures with y up, and a place leads from them to
/// the canvas or scene, as <see cref="Transform.ToWorld"/> does. What it is told may wait until <see cref="Flush"/>, so that many pictures
/// go out together.
/// </summary>
public sealed class Painter
{
    /// <summary>Art is made ready this far beyond each edge of the screen, as a share of its size.</summary>
    private const float LookAhead = 0.2f;

    private readonly SKCanvas canvas;
    private readonly Atlas atlas;
    private readonly Brush brush;
    private readonly PendingTexts texts;
    private readonly SKPaint line = new() { IsAntialias = true, StrokeCap = SKStrokeCap.Round };
    private PixelBox clip;
    private int clips;

    public Painter(SKCanvas canvas) : this(canvas, Atlas.For(canvas)) { }

    internal Painter(SKCanvas canvas, Atlas atlas)
    {
        this.canvas = canvas;
        this.atlas = atlas;
        brush = new Brush(canvas);
        texts = new PendingTexts(canvas);
        ReadClip();
    }

    /// <summary>From the canvas or scene to pixels.</summary>
    public Matrix3x2 View { get; set; } = Matrix3x2.Identity;

    /// <summary>Makes all that follows more transparent.</summary>
    public float Opacity { get; set; } = 1;

    /// <summary>Shows nothing of what follows, but has its pictures drawn in the background.</summary>
    public bool OnlyGetsReady { get; set; }

    /// <summary>Puts upright pictures on whole pixels, which keeps a UI sharp; a scene moves more smoothly without.</summary>
    public bool SnapsToPixels { get; set; }

    /// <summary>How many pixels of the screen one of the art covers while a camera draws its scene; null in a UI.</summary>
    internal float? Zoom { get; set; }

    /// <summary>
    /// The visible area, in units of the canvas or scene. In a moving scene it also includes what may soon come into view.
    /// </summary>
    internal Area Surroundings
    {
        get
        {
            Matrix3x2.Invert(View, out var back);
            var box = PixelBox.Around(new Area(NearClip.Min, NearClip.Max - NearClip.Min), back);
            return new Area(box.Min, box.Max - box.Min);
        }
    }

    internal SKCanvas Canvas => canvas;

    /// <summary>The draw calls since the frame began.</summary>
    internal int DrawCalls => brush.DrawCalls + texts.DrawCalls;

    internal Atlas Atlas => atlas;

    private bool IsInMovingScene => atlas.IsMoving && Zoom != null;

    private PixelBox NearClip => IsInMovingScene ? clip.Grown(LookAhead) : clip;

    /// <summary>
    /// Fills the area with a picture. One with a border keeps its edges, as wide as the border says in the area's measures.
    /// </summary>
    public void Draw(Picture picture, Area area, in Matrix3x2 place, Color tint, Material? material = null)
    {
        var toPixels = place * View;
        if (!IsVisible(area, toPixels, tint))
        {
            if ((IsInMovingScene || OnlyGetsReady) && picture is not LivePicture && PixelBox.Around(area, toPixels).Touches(NearClip))
                atlas.Expect(picture, ShownSize(picture, area, toPixels), Zoom);
            return;
        }
        if (picture is LivePicture live)
        {
            if (live.Pixels == default) return;
            brush.Take(live, material, tint);
            DrawPiece(area.Min, area.Max, Vector2.Zero, live.Pixels, toPixels, ToSkia(tint));
            return;
        }
        // A flash covers the picture with its colour. All other tints are multiplied with the picture.
        var color = ToSkia(material?.Effect == Effect.Flash ? Color.White.WithAlpha(tint.A) : tint);
        var spot = atlas.Find(picture, ShownSize(picture, area, toPixels), Zoom);
        brush.Take(spot.Page, material, tint);
        if (picture.Border != default) DrawSliced(picture, spot, area, toPixels, color);
        else DrawPiece(area.Min, area.Max, spot.At, spot.At + spot.Size, toPixels, color);
    }

    public void Fill(Area area, in Matrix3x2 place, Color color)
    {
        var toPixels = place * View;
        if (!IsVisible(area, toPixels, color)) return;
        brush.TakePlain(atlas);
        DrawPiece(area.Min, area.Max, AtlasPage.White, AtlasPage.White, toPixels, ToSkia(color));
    }

    public void DrawLine(Vector2 from, Vector2 to, float width, in Matrix3x2 place, Color color)
    {
        Flush();
        canvas.SetMatrix(ToSkia(place * View));
        line.StrokeWidth = width;
        line.Color = ToSkia(color);
        canvas.DrawLine(from.X, from.Y, to.X, to.Y, line);
    }

    /// <summary>Letters without a colour of their own get this one; all get its opacity.</summary>
    /// <param name="asPictures">Draws the letters as pictures: a little softer, but in one draw call with the pictures around them.</param>
    public void Draw(TextLayout text, in Matrix3x2 place, Color color, bool asPictures = false)
    {
        var toPixels = place * View;
        if (!IsVisible(text.Bounds, toPixels, color)) return;
        for (var i = 0; i < text.Pictures.Count; i++)
            Draw(text.Pictures[i].Picture, text.Pictures[i].Area, place, Color.White.WithAlpha(color.A));
        if (asPictures || IsInMovingScene) text.DrawAsPictures(this, place, color);
        else texts.Add(text, toPixels, color.WithAlpha(color.A * Opacity));
    }

    /// <summary>Cuts off all that is drawn outside the area, until <see cref="PopClip"/>.</summary>
    public void PushClip(Area area, in Matrix3x2 place)
    {
        Flush();
        canvas.Save();
        canvas.SetMatrix(ToSkia(place * View));
        canvas.ClipRect(new SKRect(area.Min.X, area.Min.Y, area.Max.X, area.Max.Y));
        canvas.ResetMatrix();
        ReadClip();
        clips++;
    }

    public void PopClip()
    {
        Flush();
        canvas.Restore();
        ReadClip();
        clips--;
    }

    /// <summary>Puts all that was drawn so far on the canvas.</summary>
    public void Flush()
    {
        brush.Flush();
        texts.Flush();
    }

    /// <summary>Lets a component draw itself. If it throws, the rest of the picture is still drawn correctly.</summary>
    internal void Show<T>(T part, Action<T, Painter> draw)
    {
        var clipsAround = clips;
        Guard.Run(part, this, draw);
        while (clips > clipsAround) PopClip();
    }

    internal void BeginFrame(bool isMoving = false, bool isFirstOfScene = false)
    {
        atlas.BeginFrame(isMoving, isFirstOfScene);
        brush.DrawCalls = texts.DrawCalls = 0;
    }

    internal void EndFrame()
    {
        Flush();
        atlas.EndFrame();
    }

    internal void Clear(Color color)
    {
        Flush();
        canvas.Clear(ToSkia(color, 1));
    }

    /// <summary>A surface whose pixels this painter can show.</summary>
    internal SKSurface OpenSurface(Vector2 pixels) => atlas.OpenSurface((int)pixels.X, (int)pixels.Y);

    internal bool SharesPixelsWith(Painter other) => atlas == other.atlas;

    internal static SKMatrix ToSkia(in Matrix3x2 matrix) =>
        new(matrix.M11, matrix.M21, matrix.M31, matrix.M12, matrix.M22, matrix.M32, 0, 0, 1);

    internal static SKColor ToSkia(Color color, float opacity = 1) =>
        new(Byte(color.R), Byte(color.G), Byte(color.B), Byte(color.A * opacity));

    /// <summary>In pixels. A picture with a border is stretched only after it is drawn.</summary>
    private static Vector2 ShownSize(Picture picture, Area area, in Matrix3x2 toPixels) =>
        (picture.Border == default ? area.Size : picture.Size)
            * new Vector2(new Vector2(toPixels.M11, toPixels.M12).Length(), new Vector2(toPixels.M21, toPixels.M22).Length());

    private static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);

    private SKColor ToSkia(Color color) => ToSkia(color, Opacity);

    private bool IsVisible(Area area, in Matrix3x2 toPixels, Color color) =>
        !OnlyGetsReady && color.A * Opacity > 0 && area.Size is { X: > 0, Y: > 0 } && PixelBox.Around(area, toPixels).Touches(clip);

    private void DrawSliced(Picture picture, Spot spot, Area area, in Matrix3x2 toPixels, SKColor color)
    {
        var (low, high) = (picture.Border.Low, picture.Border.High);
        // If the area is too small even for the edges, they get smaller.
        var fit = MathF.Min(1, MathF.Min(area.Size.X / (low.X + high.X), area.Size.Y / (low.Y + high.Y)));
        ReadOnlySpan<Vector2> corners = [area.Min, area.Min + low * fit, area.Max - high * fit, area.Max];
        ReadOnlySpan<Vector2> shares = [Vector2.Zero, low / picture.Size, Vector2.One - high / picture.Size, Vector2.One];
        for (var row = 0; row < 3; row++)
        for (var column = 0; column < 3; column++)
        {
            var (min, max) = (new Vector2(corners[column].X, corners[row].Y), new Vector2(corners[column + 1].X, corners[row + 1].Y));
            if (max.X <= min.X || max.Y <= min.Y) continue;
            // Rows are counted from the lower edge, pixels from the upper one.
            var sourceMin = spot.At + spot.Size * new Vector2(shares[column].X, 1 - shares[row + 1].Y);
            var sourceMax = spot.At + spot.Size * new Vector2(shares[column + 1].X, 1 - shares[row].Y);
            // Half a pixel less, since the stretched middle would else take in some colour of the edges.
            var inset = Vector2.Min(new Vector2(column == 1 ? 0.5f : 0, row == 1 ? 0.5f : 0), (sourceMax - sourceMin) / 2);
            DrawPiece(min, max, sourceMin + inset, sourceMax - inset, toPixels, color);
        }
    }

    private void DrawPiece(Vector2 min, Vector2 max, Vector2 sourceMin, Vector2 sourceMax, in Matrix3x2 toPixels, SKColor color)
    {
        var a = Vector2.Transform(new Vector2(min.X, max.Y), toPixels);
        var b = Vector2.Transform(max, toPixels);
        var c = Vector2.Transform(new Vector2(max.X, min.Y), toPixels);
        var d = Vector2.Transform(min, toPixels);
        if (SnapsToPixels && MathF.Abs(toPixels.M12) + MathF.Abs(toPixels.M21) < 0.0001f)
            (a, b, c, d) = (Snap(a), Snap(b), Snap(c), Snap(d));
        Add(a, b, c, d, sourceMin, sourceMax, color);
    }

    private static Vector2 Snap(Vector2 point) => new(MathF.Floor(point.X + 0.5f), MathF.Floor(point.Y + 0.5f));

    private void Add(Vector2 a, Vector2 b, Vector2 c, Vector2 d, Vector2 sourceMin, Vector2 sourceMax, SKColor color)
    {
        // Texts are drawn after all pictures. If a later picture has to cover a text, the text is drawn now.
        if (texts.AreTouchedBy(PixelBox.Around(a, b, c, d))) Flush();
        brush.Add(a, b, c, d, sourceMin, sourceMax, color);
    }

    private void ReadClip()
    {
        var bounds = canvas.DeviceClipBounds;
        clip = new PixelBox(new Vector2(bounds.Left, bounds.Top), new Vector2(bounds.Right, bounds.Bottom));
    }
}
