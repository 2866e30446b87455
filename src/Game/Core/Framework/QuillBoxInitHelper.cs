namespace KeepTheLamp;

/// <summary>Lies in the first scenes, and calls the mediators once, which then work in all of them.</summary>
public sealed class QuillBoxInitHelper : Component
{
    private static bool DEV_IS_ALREADY_INIT;

    /// <summary>In the order in which they hear. Each has its place below its heading, as <c>() => new ...Mediator(),</c>.</summary>
    private static readonly Func<QBMediatorBasic>[] mediators =
    [
        // The bag
        () => new BagDialogMediator(),
        // Workshops
        () => new WorkshopDialogMediator(),
        // The garden
        () => new GardenDialogMediator(),
        // Moving items between bag and chest
        () => new ItemSwitchDialogMediator(),
        // The scene of play
        () => new GameScenLogicMediator(),
        // The player's death
        () => new GamePlayerDiedHandler(),
        // Treasure boxes
        () => new TreasureBoxListDialogMediator(),
        // The choice of tools
        () => new ChoiceToolsDialogMediator(),
        // NPCs
        () => new GameNPCHandler(),
        // The shop
        () => new ShopDialogMediator(),
        // The choice of a hero
        () => new ChoiceHeroDialogMediator(),
        // The choice of a skill
        () => new ChoiceSkillDialogMediator(),
    ];

    protected override void OnCreate()
    {
        if (DEV_IS_ALREADY_INIT) return;

        foreach (var makeMediator in mediators) QuillBoxFacade.MEDIATOR_HOLDER?.Registor(makeMediator());

        if (Settings.Current.HasTesterCommands) QuillBoxFacade.RES?.GetRes<ObjectTemplate>("Prefab/GUI/DevTools/LogConsole", logError: true)?.Copy();

        DEV_IS_ALREADY_INIT = true;
        World.AtReset(() => DEV_IS_ALREADY_INIT = false);
    }
}
