namespace KeepTheLamp.Engine;

/// <summary>Where a line may end: after a space or hyphen, and between Chinese letters where no mark would stand alone.</summary>
internal static class LineBreaks
{
    // These never begin a line.
    private const string Closing = "，。、；：？！）》」』】〉…—”’％·,.;:?!)]}%";

    // These never end one.
    private const string Opening = "（《「『【〈“‘([{￥$";

    public static bool IsAllowed(int before, int after)
    {
        if (after == ' ' || Has(Closing, after) || Has(Opening, before)) return false;
        return before is ' ' or '-' || IsWide(before) || IsWide(after);
    }

    private static bool Has(string marks, int letter) => letter <= char.MaxValue && marks.Contains((char)letter);

    private static bool IsWide(int letter) => letter is >= 0x2e80 and <= 0x9fff or >= 0xac00 and <= 0xd7a3 or >= 0xf900 and <= 0xfaff
        or >= 0xff00 and <= 0xff60 or >= 0x20000 and <= 0x3ffff;
}
