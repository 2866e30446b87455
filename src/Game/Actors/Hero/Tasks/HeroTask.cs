namespace KeepTheLamp;

/// <summary>Base of the tasks that only the hero's tree uses.</summary>
public abstract class HeroTask : ActorTask<PlayerObjectHolder>
{
    /// <summary>The present command. The tree always takes one before it runs these tasks.</summary>
    protected PlayerCommandArgBD Command => holder.CurrentCommand!;
}
