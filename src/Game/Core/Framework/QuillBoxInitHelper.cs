namespace KeepTheLamp;

/// <summary>A component of the first scenes. It makes the mediators once, which then work in all scenes.</summary>
public sealed class QuillBoxInitHelper : Component
{
    private static bool isInitialized;

    /// <summary>In the order in which they get each event.</summary>
    private static readonly Func<QBMediatorBasic>[] mediators =
    [
        () => new BagDialogMediator(),
        () => new WorkshopDialogMediator(),
        () => new GardenDialogMediator(),
        () => new ItemSwitchDialogMediator(),
        () => new GameScenLogicMediator(),
        () => new GamePlayerDiedHandler(),
        () => new TreasureBoxListDialogMediator(),
        () => new ChoiceToolsDialogMediator(),
        () => new GameNPCHandler(),
        () => new ShopDialogMediator(),
        () => new ChoiceHeroDialogMediator(),
        () => new ChoiceSkillDialogMediator(),
        () => new MoneyMediator(),
    ];

    protected override void OnCreate()
    {
        if (isInitialized) return;

        foreach (var makeMediator in mediators) QuillBoxFacade.MEDIATOR_HOLDER?.Registor(makeMediator());

        if (Settings.Current.HasTesterCommands)
            QuillBoxFacade.RES?.GetRes<ObjectTemplate>("Prefab/GUI/DevTools/LogConsole", logError: true)?.Copy();

        isInitialized = true;
        World.AtReset(() => isInitialized = false);
    }
}
