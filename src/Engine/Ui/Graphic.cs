namespace KeepTheLamp.Engine;

/// <summary>What can be seen on a UI canvas, within the rectangle of its object.</summary>
public abstract class Graphic : Component
{
    public Color color = Color.White;
}
