namespace KeepTheLamp;

/// <summary>A recipe in the list: bright if it can be made now, with a lock if more than materials are missing.</summary>
public sealed class RecipeCell : Component
{
    private const float Dim = 0.4f;

    public ItemIcon icon;
    public Button button;
    public SceneObject chosenRim;
    public SceneObject padlock;

    public MetaItem? Recipe { get; private set; }

    public static bool NeedsBlueprint(MetaItem recipe) =>
        recipe.isUnlockByDiamond == 1 && !Current.Account.unlockItemArray.Contains(recipe.ID);

    public static bool IsLocked(MetaItem recipe) =>
        NeedsBlueprint(recipe) || Current.Run.GetWorkshopLevelByType(recipe.workShopType) < recipe.workShopLevel;

    public void Show(MetaItem recipe, bool isChosen, Action<MetaItem> choose)
    {
        Recipe = recipe;
        icon.SetIconByMetaID(recipe.ID);
        icon.icon.Alpha = !IsLocked(recipe) && WorkshopCombinListCp.CheckCanMake(recipe) ? 1 : Dim;
        padlock.SetActive(IsLocked(recipe));
        chosenRim.SetActive(isChosen);
        button.Clicked = () => choose(recipe);
    }
}
