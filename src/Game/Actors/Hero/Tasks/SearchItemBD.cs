namespace KeepTheLamp;

/// <summary>Uses the thing to which the hero has walked.</summary>
public sealed class SearchItemBD : HeroTask
{
    protected override TreeStatus OnUpdate()
    {
        if (!Command.IsHaveCommandTarget) return TreeStatus.Failure;

        Command.searchItem!.Interactive(SceneObject);
        return TreeStatus.Success;
    }
}
