namespace KeepTheLamp;

/// <summary>The hero uses the thing that he has walked to.</summary>
public sealed class SearchItemBD : HeroTask
{
    protected override TreeStatus OnUpdate()
    {
        if (!Command.IsHaveCommandTarget) return TreeStatus.Failure;

        Command.searchItem!.Interactive(SceneObject);
        return TreeStatus.Success;
    }
}
