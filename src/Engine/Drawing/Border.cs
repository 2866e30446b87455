namespace KeepTheLamp.Engine;

/// <summary>Widths along the four sides of a rectangle.</summary>
public readonly record struct Border(float Left, float Bottom, float Right, float Top)
{
    /// <summary>Left and bottom.</summary>
    internal Vector2 Low => new(Left, Bottom);

    /// <summary>Right and top.</summary>
    internal Vector2 High => new(Right, Top);

    /// <summary>"24" for all sides, or "left,bottom,right,top".</summary>
    public static Border Parse(string text) => FieldValue.Numbers(text) switch
    {
        [var all] => new Border(all, all, all, all),
        [var left, var bottom, var right, var top] => new Border(left, bottom, right, top),
        _ => throw new FormatException($"\"{text}\" should be one number or left,bottom,right,top"),
    };
}
