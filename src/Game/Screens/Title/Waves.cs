namespace KeepTheLamp;

/// <summary>What rises and falls for ever, from -1 to 1.</summary>
public static class Waves
{
    public static float At(float start, float seconds) => MathF.Sin((float)((Time.Now + start) / seconds % 1) * MathF.Tau);
}
