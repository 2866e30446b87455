namespace KeepTheLamp.Engine;

/// <summary>A component with a colour, which tweens and animations can change.</summary>
public interface IColored
{
    Color Color { get; set; }
}
