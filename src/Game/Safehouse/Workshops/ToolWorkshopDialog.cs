using System.Globalization;

namespace KeepTheLamp;

/// <summary>The dialog of the workbench and the kitchen: recipes in tabs, and the card of the chosen one.</summary>
public sealed class ToolWorkshopDialog : WorkshopDialogBasic
{
    /// <summary>The name of a tab begins with this and ends with the number of its recipes' group.</summary>
    private const string TabPrefix = "SubType_";

    public QBToggleGroup? tabbar;
    public int defaultEnterWorkshopSubTab;
    public SceneObject combineListRoot;
    public ObjectTemplate CombineCellRenderPrefab;
    public WorkshopCombineItemCellRender recipeCard;

    private WorkshopCombinListCp recipes;

    public override void Initialize()
    {
        base.Initialize();
        AddSubComponent(recipes = new WorkshopCombinListCp(this));
        if (tabbar != null) tabbar.AddOnToggleChangeListener(OnClickTabbar);
    }

    public override void OnShow()
    {
        if (tabbar != null) tabbar.ChangeTab(TabPrefix + defaultEnterWorkshopSubTab);
        recipes.Refresh(defaultEnterWorkshopSubTab);
        base.OnShow();
    }

    private void OnClickTabbar(Toggle tab) =>
        recipes.Refresh(int.Parse(tab.SceneObject.Name[TabPrefix.Length..], CultureInfo.InvariantCulture));
}
