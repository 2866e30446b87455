namespace KeepTheLamp;

/// <summary>The workbench, kitchen, bed or storage box in the safe house. The workshops have a picture for each level.</summary>
public sealed class SafeHouseFurniture : HouseFitting
{
    private const float SecondsOfDust = 1;

    public enum TYPE { TOOL_WORKSHOP, FOOD_WORKSHOP, BED_WORKSHOP, STORAGE }

    public TYPE type;

    /// <summary>The pictures by level. The first shows it broken.</summary>
    public List<Picture> displaySprites = [];

    public ObjectTemplate? RepairFXPrefab;

    private int shownLevel;

    private int Level => GetKeyByType(type) is { } key ? Current.Run.GetWorkshopLevelByType(key) : 0;

    /// <returns>The name of the workshop; null for the storage box.</returns>
    public static string? GetKeyByType(TYPE type) => type switch
    {
        TYPE.TOOL_WORKSHOP => MetaWorkshopConfig.WORKSHOP_TYPE_TOOL,
        TYPE.FOOD_WORKSHOP => MetaWorkshopConfig.WORKSHOP_TYPE_FOOD,
        TYPE.BED_WORKSHOP => MetaWorkshopConfig.WORKSHOP_TYPE_BED,
        _ => null,
    };

    public override void Interactive(SceneObject user)
    {
        var dialogs = QBDialogManger.Instance;
        if (GlobalConfig.IsStoryMode) UIMgr.Instance.OpenUI("RepairUI");
        else if (type == TYPE.STORAGE) dialogs.PopDialog(DialogConfig.SafeHouseStorageDialog);
        else if (Home.RefusesWork()) return;
        else if (Level == 0) dialogs.PopDialog(DialogConfig.FixWorkshopDialog, GetKeyByType(type)!);
        else if (type == TYPE.TOOL_WORKSHOP) dialogs.PopDialog(DialogConfig.ToolWorkShopDialog);
        else dialogs.PopDialog(type == TYPE.FOOD_WORKSHOP ? DialogConfig.FoodWorkShopDialog : DialogConfig.BedWorkShopDialog);
    }

    protected override void OnCreate()
    {
        // In a city that is won, the hero only packs his things and flies on.
        if (GameVariable.FinishGame && type != TYPE.STORAGE) SceneObject.SetActive(false);
        // On a defence night, the zombies want to destroy the workshops.
        else if (GlobalConfig.IsDefenceNight && type != TYPE.STORAGE) SceneObject.AddComponent<SceneGameSceneStuff>();
    }

    protected override void OnActive()
    {
        if (GlobalConfig.IsDefenceNight) SceneObject.Find("IconMark")!.SetActive(false);
        shownLevel = Level;
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.GAME_VO_WORKSHOP_LEVEL_CHANGE), RefreshFurnitureDisplay);
        DoRefreshDisplay();
    }

    private void RefreshFurnitureDisplay()
    {
        if (Level == shownLevel) return;

        shownLevel = Level;
        PlayRepairFX();
    }

    private void PlayRepairFX()
    {
        var clip = GlobalConfig.IsDefenceNight ? "borkenAnimation2" : "RepairAnimation2";
        RepairFXPrefab?.Copy(SceneObject, Vector2.Zero).GetComponent<Animator>()?.Play(clip);
        After(SecondsOfDust, DoRefreshDisplay);
    }

    private void DoRefreshDisplay()
    {
        if (GlobalConfig.IsStoryMode || type == TYPE.STORAGE) return;
        GetComponent<Sprite>()!.image = displaySprites[Math.Min(Level, displaySprites.Count - 1)];
    }
}
