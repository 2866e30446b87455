namespace KeepTheLamp;

/// <summary>What flies out of a gun, in a fight as in a preview.</summary>
public static class GunParts
{
    private const float ShellPush = 10;
    private const float ShellSpin = 1000;
    private const int ScatterHundredths = 10;

    /// <summary>Up and a little backwards.</summary>
    public static void ThrowShell(SceneObject? shell, Vector2 facing)
    {
        if (shell == null || shell.GetComponent<Body>() is not { } body) return;

        body.Velocity = Vector2.Zero;
        body.AddImpulse(GeneralUtils.GetDirectionWithAngle2D(90 + facing.X * Dice.Range(5f, 30f)) * ShellPush);
        body.AngularVelocity = ShellSpin;
    }

    /// <summary>How far from the muzzle the bullet of an automatic gun starts.</summary>
    public static Vector2 Scatter() => new(0, Dice.Range(-ScatterHundredths, ScatterHundredths + 1) / 100f);
}
