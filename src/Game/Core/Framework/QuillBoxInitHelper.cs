namespace KeepTheLamp;

/// <summary>Lies in the first scenes, and calls the mediators once, which then work in all of them.</summary>
public sealed class QuillBoxInitHelper : Component
{
    private static bool DEV_IS_ALREADY_INIT;

    /// <summary>
    /// Each subsystem puts its own in here. They hear in this order: bag, workshop, garden, item switch, game scene, the
    /// player's death, treasure boxes, choice of tools, NPCs, shop, choice of hero, choice of skill.
    /// </summary>
    private static readonly Func<QBMediatorBasic>[] mediators =
    [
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
