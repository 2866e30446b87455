namespace KeepTheLamp.Engine;

/// <summary>The attributes of an object's element that say where it is.</summary>
internal static class Place
{
    /// <summary>For each name of an anchor: the lower left and the upper right one, and the pivot that goes with them.</summary>
    private static readonly Dictionary<string, (Vector2 Min, Vector2 Max, Vector2 Pivot)> anchors = new()
    {
        ["Center"] = At(0.5f, 0.5f), ["Top"] = At(0.5f, 1), ["Bottom"] = At(0.5f, 0), ["Left"] = At(0, 0.5f), ["Right"] = At(1, 0.5f),
        ["TopLeft"] = At(0, 1), ["TopRight"] = At(1, 1), ["BottomLeft"] = At(0, 0), ["BottomRight"] = At(1, 0),
        ["Stretch"] = (new(0, 0), new(1, 1), new(0.5f, 0.5f)),
        ["TopWide"] = (new(0, 1), new(1, 1), new(0.5f, 1)), ["BottomWide"] = (new(0, 0), new(1, 0), new(0.5f, 0)),
        ["MiddleWide"] = (new(0, 0.5f), new(1, 0.5f), new(0.5f, 0.5f)),
        ["LeftTall"] = (new(0, 0), new(0, 1), new(0, 0.5f)), ["RightTall"] = (new(1, 0), new(1, 1), new(1, 0.5f)),
    };

    /// <summary>Whether only objects of the UI, which have a rectangle, can have this attribute.</summary>
    public static bool IsRectOnly(string attribute) => attribute is "size" or "anchor" or "anchors" or "pivot" or "margins";

    /// <summary>
    /// The order in which attributes are set, whatever their order in the file. An anchor sets a pivot too, which the attribute "pivot" may
    /// replace, and margins need to know the pivot.
    /// </summary>
    public static int SettingOrder(string attribute) => attribute switch { "anchor" => 0, "pivot" => 1, _ => 2 };

    /// <returns>False when the attribute says nothing about the place.</returns>
    public static bool Set(Transform place, string attribute, string text)
    {
        switch (attribute)
        {
            case "position" when place is RectTransform rect: rect.AnchoredPosition = FieldValue.Pair(text); return true;
            case "position": place.LocalPosition = FieldValue.Pair(text); return true;
            case "scale": place.LocalScale = FieldValue.Pair(text); return true;
            case "angle": place.LocalAngle = FieldValue.Number(text); return true;
            case "depth": place.Depth = FieldValue.Number(text); return true;
            default: return IsRectOnly(attribute) && SetRect((RectTransform)place, attribute, text);
        }
    }

    private static bool SetRect(RectTransform rect, string attribute, string text)
    {
        switch (attribute)
        {
            case "size":
                rect.SizeDelta = FieldValue.Pair(text);
                break;
            case "pivot":
                rect.Pivot = FieldValue.Pair(text);
                break;
            case "anchor":
                if (!anchors.TryGetValue(text, out var named))
                    throw new FormatException($"\"{text}\" is no anchor" + Nearest.Hint(text, anchors.Keys));
                (rect.AnchorMin, rect.AnchorMax, rect.Pivot) = named;
                break;
            case "anchors":
                var edges = FieldValue.Numbers(text);
                if (edges.Length != 4) throw new FormatException($"\"{text}\" should be left,bottom,right,top");
                (rect.AnchorMin, rect.AnchorMax) = (new Vector2(edges[0], edges[1]), new Vector2(edges[2], edges[3]));
                break;
            case "margins":
                SetMargins(rect, FieldValue.Numbers(text));
                break;
        }
        return true;
    }

    /// <summary>Fills the parent up to a margin: one for all sides, or left, bottom, right and top.</summary>
    private static void SetMargins(RectTransform rect, float[] margins)
    {
        if (margins.Length == 1) margins = [margins[0], margins[0], margins[0], margins[0]];
        if (margins.Length != 4) throw new FormatException("margins should be one number or left,bottom,right,top");
        var (low, high) = (new Vector2(margins[0], margins[1]), new Vector2(margins[2], margins[3]));
        (rect.AnchorMin, rect.AnchorMax) = (Vector2.Zero, Vector2.One);
        rect.SizeDelta = -low - high;
        rect.AnchoredPosition = low * (Vector2.One - rect.Pivot) - high * rect.Pivot;
    }

    private static (Vector2, Vector2, Vector2) At(float x, float y) => (new(x, y), new(x, y), new(x, y));
}
