namespace KeepTheLamp;

/// <summary>A task that only the hero's tree has.</summary>
public abstract class HeroTask : ActorTask<PlayerObjectHolder>
{
    /// <summary>The tree takes its first command before it asks for any.</summary>
    protected PlayerCommandArgBD Command => holder.CurrentCommand!;
}
