namespace KeepTheLamp;

/// <summary>Turns a person to the hero.</summary>
public sealed class LookAtHero : ActorTask<NPCObjectHolder>
{
    private const float OtherFloor = 1;

    protected override TreeStatus OnUpdate()
    {
        var hero = PlayerObjectHolder.self;
        if (hero == null) return TreeStatus.Success;

        var way = hero.Transform.Position - Transform.Position;
        if (Math.Abs(way.Y) < OtherFloor && Math.Abs(way.X) <= holder.metaActorProperty.chaseRange)
            holder.TurnTo(hero.Transform.Position.X);
        return TreeStatus.Success;
    }
}
