namespace KeepTheLamp;

/// <summary>The movements of bullets and shells from a gun, in fights and in previews.</summary>
public static class GunParts
{
    private const float ShellPush = 10;
    private const float ShellSpin = 1000;
    private const int ScatterHundredths = 10;

    /// <summary>Throws the shell of a shot up and a little backwards.</summary>
    public static void ThrowShell(SceneObject? shell, Vector2 facing)
    {
        if (shell == null || shell.GetComponent<Body>() is not { } body) return;

        body.Velocity = Vector2.Zero;
        body.AddImpulse(GeneralUtils.GetDirectionWithAngle2D(90 + facing.X * Dice.Range(5f, 30f)) * ShellPush);
        body.AngularVelocity = ShellSpin;
    }

    /// <summary>A small random distance from the muzzle, at which the bullet of an automatic gun starts.</summary>
    public static Vector2 Scatter() => new(0, Dice.Range(-ScatterHundredths, ScatterHundredths + 1) / 100f);
}
