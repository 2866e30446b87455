namespace KeepTheLamp;

/// <summary>Extends a background to the edge of the screen, beneath the camera, although its panel ends beside the camera.</summary>
public sealed class SafeAreaBgExtender : NotchFitter
{
    private const int Overlap = 5;

    protected override float Inset(int notch) => notch == 0 ? 0 : -notch - Overlap;
}
