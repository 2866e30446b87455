namespace KeepTheLamp.Engine;

/// <summary>Whatever can be faded and tinted.</summary>
public interface IColored
{
    Color Color { get; set; }
}
