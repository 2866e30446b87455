namespace KeepTheLamp;

/// <summary>A component of the first scenes. It makes the mediators once, which then work in all scenes.</summary>
public sealed class QuillBoxInitHelper : Component
{
    private static bool DEV_IS_ALREADY_INIT;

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
        if (DEV_IS_ALREADY_INIT) return;

        foreach (var makeMediator in mediators) QuillBoxFacade.MEDIATOR_HOLDER?.Registor(makeMediator());

        if (Settings.Current.HasTesterCommands)
            QuillBoxFacade.RES?.GetRes<ObjectTemplate>("Prefab/GUI/DevTools/LogConsole", logError: true)?.Copy();

        DEV_IS_ALREADY_INIT = true;
        World.AtReset(() => DEV_IS_ALREADY_INIT = false);
    }
}
