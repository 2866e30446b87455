namespace KeepTheLamp;

/// <summary>Rows of the server tables are found by their place, so their ids run 1, 2, 3 without gaps.</summary>
public static class TableRows
{
    /// <summary>A place without a row gives a line in the log and null.</summary>
    /// <param name="label">Begins the line, so that it tells which look-up went wrong.</param>
    /// <param name="askedLabel">Where given, the line ends with it and with what was <paramref name="asked"/> for.</param>
    public static T? At<T>(this T[] rows, int index, string label, string askedLabel = "", int asked = 0)
        where T : class
    {
        if ((uint)index < (uint)rows.Length) return rows[index];

        var end = askedLabel.Length == 0 ? "" : $"{askedLabel}{asked}";
        Log.Info($"{label}no row at {index}, the table has {rows.Length}{end}");
        return null;
    }
}
