namespace KeepTheLamp.Engine;

/// <summary>A plain area of its colour, such as a line or what darkens the screen behind a dialog.</summary>
public sealed class Fill : Graphic
{
    protected internal override void Draw(Painter painter)
    {
        if (ShownColor.A > 0) painter.Fill(Rect.LocalArea, Transform.ToWorld, ShownColor);
    }
}
