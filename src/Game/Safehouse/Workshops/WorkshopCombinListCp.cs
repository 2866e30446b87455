/*
 * Keeps the recipe cells and the card beside them in step with the tab, the bag and the workshop's
 * level. ToolWorkshopDialog sets the tab through Refresh(int), notifications call Refresh() for
 * the same tab, and a click on a cell arrives in Choose. All these paths end in Refresh(), which
 * works from shownTab and chosen.
 */
namespace KeepTheLamp;

/// <summary>The recipes of one tab, and which of them is chosen.</summary>
public sealed class WorkshopCombinListCp(ToolWorkshopDialog dialog)
    : WorkshopComponent(NotifyConfig.PLAYER_VO_BAG_LIST_CHANGE, NotifyConfig.OUT_GAME_VO_CHANGE)
{
    private readonly List<RecipeCell> cells = [];
    private int shownTab;
    private MetaItem? chosen;

    /// <summary>The recipes of a group, sorted by level. Within a level, those that can be made now come first.</summary>
    public static List<MetaItem> RecipesOf(int workshopSubType) =>
    [
        .. MetaItemConfig.instance.GetMetaItemList().Where(recipe => recipe.workShopSubType == workshopSubType && IsKnown(recipe))
            .OrderBy(recipe => recipe.workShopLevel).ThenByDescending(CheckCanMake).ThenBy(recipe => recipe.sortOrder),
    ];

    public static bool CheckCanMake(MetaItem recipe) => recipe.CraftPrice(Current.Run).CanBePaid;

    public void Refresh(int workshopSubType)
    {
        (shownTab, chosen) = (workshopSubType, null);
        Refresh();
    }

    public override void Refresh()
    {
        var recipes = RecipesOf(shownTab);
        // The choice survives a refresh while its recipe is still listed. Otherwise the first
        // recipe takes over, or null in an empty tab, which hides the card.
        if (chosen == null || !recipes.Contains(chosen)) chosen = recipes.FirstOrDefault();

        while (cells.Count < recipes.Count) cells.Add(dialog.CombineCellRenderPrefab.Copy<RecipeCell>(dialog.combineListRoot));
        // Cells are kept for reuse: when a tab of 5 recipes gives way to one of 3, the last 2 are
        // only hidden.
        foreach (var (index, cell) in cells.Index())
        {
            cell.SceneObject.SetActive(index < recipes.Count);
            if (index < recipes.Count) cell.Show(recipes[index], recipes[index] == chosen, Choose);
        }
        dialog.recipeCard.SceneObject.SetActive(chosen != null);
        if (chosen != null) dialog.recipeCard.Refresh(chosen);
    }

    /// <summary>
    /// A weapon needs a reform level of at least unlockLv; other items are known from the start,
    /// except the flare, which the run decides.
    /// </summary>
    private static bool IsKnown(MetaItem recipe) => recipe.ID == ItemIds.BossFlare
        ? Current.Run.CheckCallBossItemCanCraft()
        : recipe.type != MetaItem.ITEM_TYPE.WEAPON || ReformDataMgr.Instance.GetReformLevelByMetaId(recipe.ID) >= recipe.unlockLv;

    private void Choose(MetaItem recipe)
    {
        chosen = recipe;
        Refresh();
        dialog.recipeCard.combineResultIcon.Bounce();
    }
}
