namespace KeepTheLamp;

/// <summary>How a weapon is held and moved. It chooses the clips of whoever holds it.</summary>
public sealed class Grip : Component
{
    public Kind kind;

    /// <summary>In the order in which the machine of people counts its "grip".</summary>
    public enum Kind { Fists, Drill, Stab, Swing, Thrust, Heavy, Pistol, Burst, LongGun }

    /// <summary>The least seconds between two attacks in the story mode, whose table counts whole seconds only.</summary>
    public static float PaceOf(Kind kind) => kind switch
    {
        Kind.Burst => 0.24f,
        Kind.Stab or Kind.Drill => 0.4f,
        _ => 0.64f,
    };
}
