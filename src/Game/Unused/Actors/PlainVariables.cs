namespace KeepTheLamp;

/// <summary>The names of the variables that the code shares with the behaviour tree of an actor without a holder component.</summary>
public static class PlainVariables
{
    /// <summary>The actor's <see cref="ActorAttributeData"/>.</summary>
    public const string vo = nameof(vo);
    public const string aimTarget = nameof(aimTarget);
    public const string playBeatenEffectTrigger = nameof(playBeatenEffectTrigger);

    // Only the hero's tree has these.
    public const string commandStack = nameof(commandStack);
    public const string currentCommand = nameof(currentCommand);
    public const string newCommandArriveTrigger = nameof(newCommandArriveTrigger);
}
