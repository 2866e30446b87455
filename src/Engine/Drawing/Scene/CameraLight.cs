namespace KeepTheLamp.Engine;

/// <summary>The light in which a camera of the same object shows its scene: white by day.</summary>
public sealed class CameraLight : Component
{
    // The player has to see the zombies even in the darkest night.
    private static readonly Color moonlight = Color.Parse("#8c9bcb");

    public Color ambient = Color.White;

    /// <summary>The ambient colour, with as much moonlight as it lacks.</summary>
    internal Color Shown
    {
        get
        {
            var missing = Math.Clamp(1 - Brightness(ambient) / Brightness(moonlight), 0, 1);
            return new Color(ambient.R + missing * moonlight.R, ambient.G + missing * moonlight.G, ambient.B + missing * moonlight.B);
        }
    }

    private static float Brightness(Color color) => 0.30f * color.R + 0.59f * color.G + 0.11f * color.B;
}
