namespace KeepTheLamp;

/// <summary>Says how a weapon is held and moved, which decides on the actor's animations.</summary>
public sealed class Grip : Component
{
    public Kind kind;

    /// <summary>The ways to hold a weapon, in the order of the parameter "grip" in the animation files.</summary>
    public enum Kind { Fists, Drill, Stab, Swing, Thrust, Heavy, Pistol, Burst, LongGun }

    /// <summary>The shortest time between two attacks in the story mode, whose table has only whole seconds.</summary>
    public static float PaceOf(Kind kind) => kind switch
    {
        Kind.Burst => 0.24f,
        Kind.Stab or Kind.Drill => 0.4f,
        _ => 0.64f,
    };
}
