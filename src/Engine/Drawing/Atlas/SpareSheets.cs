using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Keeps empty surfaces for atlas pages ready, since getting so much memory can take longer than a frame.</summary>
internal sealed class SpareSheets(Atlas atlas)
{
    /// <summary>A new step of the zoom begins with this many pages.</summary>
    private const int Most = 2;

    private readonly Stack<SKSurface> sheets = [];

    public long Bytes => 4L * AtlasPage.Side * AtlasPage.Side * sheets.Count;

    /// <summary>Gives a surface. Old pictures may still be on it.</summary>
    public SKSurface Take() => sheets.TryPop(out var sheet) ? sheet : Open();

    public void GiveBack(SKSurface sheet)
    {
        if (sheets.Count < Most) sheets.Push(sheet);
        else sheet.Dispose();
    }

    public void FillUp()
    {
        while (sheets.Count < Most) sheets.Push(Open());
    }

    /// <returns>Whether there was a surface to drop.</returns>
    public bool DropOne()
    {
        if (!sheets.TryPop(out var sheet)) return false;
        sheet.Dispose();
        return true;
    }

    private SKSurface Open() => atlas.OpenSurface(AtlasPage.Side, AtlasPage.Side);
}
