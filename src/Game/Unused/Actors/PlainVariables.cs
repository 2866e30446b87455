namespace KeepTheLamp;

/// <summary>The variables through which the code talks to the tree of an actor without a holder.</summary>
public static class PlainVariables
{
    /// <summary>His <see cref="ActorAttributeData"/>.</summary>
    public const string vo = nameof(vo);
    public const string aimTarget = nameof(aimTarget);
    public const string playBeatenEffectTrigger = nameof(playBeatenEffectTrigger);

    // Only the hero has these.
    public const string commandStack = nameof(commandStack);
    public const string currentCommand = nameof(currentCommand);
    public const string newCommandArriveTrigger = nameof(newCommandArriveTrigger);
}
