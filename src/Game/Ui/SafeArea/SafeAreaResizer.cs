namespace KeepTheLamp;

/// <summary>Makes a panel narrower, so that the device's camera doesn't cover it.</summary>
public sealed class SafeAreaResizer : NotchFitter
{
    protected override float Inset(int notch) => notch;
}
