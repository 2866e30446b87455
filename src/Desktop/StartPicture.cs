namespace KeepTheLamp.Desktop;

/// <summary>What the player sees while the game loads: its name over the dark city.</summary>
internal sealed class StartPicture : IOverlay
{
    private readonly Picture? sky = Load("Sky");
    private readonly Picture? far = Load("SkylineFar");
    private readonly Picture? near = Load("SkylineNear");
    private readonly Picture? logo = Load("Logo");

    public int Order => int.MinValue;

    public void Draw(Painter painter, Vector2 size)
    {
        // All layers but the name are drawn to one scale and reach a little beyond the edges.
        var scale = sky == null ? 1 : 1.01f * Math.Max(size.X / sky.Size.X, size.Y / sky.Size.Y);
        Put(sky, scale, height: 0.5f);
        Put(far, scale, height: 0);
        Put(near, scale, height: 0);
        if (logo != null) Put(logo, 0.5f * Math.Min(size.X / logo.Size.X, size.Y / logo.Size.Y), height: 0.6f);

        // Height 0 stands on the lower edge, 1 hangs from the upper one.
        void Put(Picture? picture, float pictureScale, float height)
        {
            if (picture == null) return;
            var shown = picture.Size * pictureScale;
            painter.Draw(picture, new Area((size - shown) * new Vector2(0.5f, height), shown), Matrix3x2.Identity, Color.White);
        }
    }

    private static Picture? Load(string name) => Resources.Load<Picture>("Img/Title/" + name);
}
