namespace KeepTheLamp;

/// <summary>Lets a background reach under the camera, out of a panel that keeps clear of it.</summary>
public sealed class SafeAreaBgExtender : NotchFitter
{
    private const int EXT_ADD_PIXEL = 5;

    protected override float Inset(int notchHight) => notchHight == 0 ? 0 : -notchHight - EXT_ADD_PIXEL;
}
