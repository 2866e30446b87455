namespace KeepTheLamp;

/// <summary>Extends a background to the edge of the screen, beneath the camera, although its panel ends beside the camera.</summary>
public sealed class SafeAreaBgExtender : NotchFitter
{
    private const int EXT_ADD_PIXEL = 5;

    protected override float Inset(int notchHight) => notchHight == 0 ? 0 : -notchHight - EXT_ADD_PIXEL;
}
