namespace KeepTheLamp;

/// <summary>Keeps a panel clear of the camera.</summary>
public sealed class SafeAreaResizer : NotchFitter
{
    protected override float Inset(int notchHight) => notchHight;
}
