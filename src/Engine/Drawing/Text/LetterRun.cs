using SkiaSharp;

namespace KeepTheLamp.Engine;

/// <summary>Gathers letters of the same font, size and colour while a text is laid out, so that they can be drawn together.</summary>
internal sealed class LetterRun(List<TextLayout.Part> parts) : IDisposable
{
    private readonly SKTextBlobBuilder builder = new();
    private readonly List<ushort> glyphs = [];
    private readonly List<SKPoint> places = [];
    private (Face? Face, float Size, Color? Color) look;
    private bool isEmpty = true;

    /// <param name="foot">The lower left end of the letter; y points up.</param>
    public void Add(Face face, float size, Letter letter, Vector2 foot)
    {
        if (look != (face, size, letter.Color))
        {
            EndRun();
            if (look.Color != letter.Color) EndPart();
            look = (face, size, letter.Color);
        }
        glyphs.Add(face[letter.Code].Number);
        places.Add(new SKPoint(foot.X, -foot.Y));
    }

    public void Dispose()
    {
        EndRun();
        EndPart();
        builder.Dispose();
    }

    private void EndRun()
    {
        if (glyphs.Count == 0) return;
        builder.AddPositionedRun(glyphs.ToArray(), look.Face!.Sized(look.Size), places.ToArray());
        isEmpty = false;
        glyphs.Clear();
        places.Clear();
    }

    private void EndPart()
    {
        if (isEmpty) return;
        parts.Add(new TextLayout.Part(builder.Build()!, look.Color));
        isEmpty = true;
    }
}
