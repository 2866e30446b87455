namespace KeepTheLamp;

/// <summary>Smooth waves between -1 and 1 for movements that never end.</summary>
public static class Waves
{
    public static float At(float start, float seconds) => MathF.Sin((float)((Time.Now + start) / seconds % 1) * MathF.Tau);
}
