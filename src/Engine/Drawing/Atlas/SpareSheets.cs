using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Surfaces for whole pages, kept in stock: to find so much fresh memory can take longer than a frame.</summary>
internal sealed class SpareSheets(Atlas atlas)
{
    /// <summary>As many as a new step of the zoom begins with.</summary>
    private const int Most = 2;

    private readonly Stack<SKSurface> sheets = [];

    public long Bytes => 4L * AtlasPage.Side * AtlasPage.Side * sheets.Count;

    /// <summary>Old pictures may still be on it.</summary>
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

    /// <returns>Whether there was one.</returns>
    public bool DropOne()
    {
        if (!sheets.TryPop(out var sheet)) return false;
        sheet.Dispose();
        return true;
    }

    private SKSurface Open() => atlas.OpenSurface(AtlasPage.Side, AtlasPage.Side);
}
