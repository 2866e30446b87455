using SkiaSharp;
using Svg.Skia;

namespace KeepTheLamp.Desktop;

/// <summary>What the player sees while the game loads.</summary>
internal sealed class StartPicture
{
    private readonly SKPicture? picture = Load();

    /// <summary>Fills the window, whatever its shape.</summary>
    public void Draw(SKCanvas canvas)
    {
        canvas.Clear(new SKColor(0x12, 0x15, 0x1d));
        if (picture == null) return;

        var size = picture.CullRect.Size;
        var scale = Math.Max(App.ScreenSize.X / size.Width, App.ScreenSize.Y / size.Height);
        canvas.Save();
        canvas.Translate((App.ScreenSize.X - size.Width * scale) / 2, (App.ScreenSize.Y - size.Height * scale) / 2);
        canvas.Scale(scale);
        canvas.DrawPicture(picture);
        canvas.Restore();
    }

    private static SKPicture? Load()
    {
        if (Resources.ReadBytes("Img/Title/Start", ".svg") is not { } file) return null;
        using var stream = new MemoryStream(file);
        return new SKSvg().Load(stream);
    }
}
