namespace KeepTheLamp;

/// <summary>Rows of the server tables are found by their place, so their ids run 1, 2, 3 without gaps.</summary>
public static class TableRows
{
    /// <summary>The row at an index. If there is none, the result is null, and a line is logged.</summary>
    /// <param name="label">The beginning of that line, which says which table was asked.</param>
    /// <param name="askedLabel">If given, the line ends with this and with <paramref name="asked"/>.</param>
    public static T? At<T>(this T[] rows, int index, string label, string askedLabel = "", int asked = 0)
        where T : class
    {
        if ((uint)index < (uint)rows.Length) return rows[index];

        var end = askedLabel.Length == 0 ? "" : $"{askedLabel}{asked}";
        Log.Info($"{label}no row at {index}, the table has {rows.Length}{end}");
        return null;
    }
}
