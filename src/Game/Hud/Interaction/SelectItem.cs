namespace KeepTheLamp;

/// <summary>Something within the hero's reach that can be used, and the object that carries its mark.</summary>
public readonly record struct SelectItem(SceneObject Thing, InteractionKind Kind, SceneObject? Mark)
{
    private const string MarkName = "IconMark";

    private static readonly string[] workshops = ["toolworkshop", "bedworkshop", "foodworkshop", "weaponplatform"];

    private static readonly (string Name, InteractionKind Kind)[] atHome =
    [
        ("oldman", InteractionKind.OldMan), ("defendentry", InteractionKind.DefenceEntry),
        ("houseupgradebtn", InteractionKind.HouseUpgrade), ("defendrepairstuff", InteractionKind.Chest),
        ("turntosafehouse", InteractionKind.HouseUpgrade), ("housemap", InteractionKind.Workshop),
    ];

    /// <summary>
    /// Whether a touch would do something now. <see cref="Touchable"/> is enough by itself, as is <see cref="Tappable"/>; an object with
    /// both needs both enabled.
    /// </summary>
    public static bool CanBeTouched(SceneObject thing) =>
        (thing.GetComponent<Touchable>()?.enabled, thing.GetComponent<Tappable>()?.enabled) is (true, not false) or (null, true);

    /// <summary>Finds out whether an object can be used, by its components and by its name or that of its parent.</summary>
    public static SelectItem? Recognise(SceneObject thing)
    {
        var (name, parent, mark) = (thing.Name, thing.Parent?.Name ?? "", thing.Find(MarkName));

        if (Has(parent, "storagebox")) return new(thing, InteractionKind.Chest, thing);
        if (IsSearched(thing)) return new(thing, InteractionKind.Chest, mark);
        if (Has(name, "switch")) return new(thing, InteractionKind.Switch, mark);
        if (Has(name, MarkName) && parent.Contains("Door")) return new(thing, InteractionKind.Door, thing);
        if (thing.GetComponent<SceneExitSign>() != null) return new(thing, InteractionKind.Exit, mark);
        if (thing.GetComponent<SafeHouseGarden>() != null || thing.GetComponent<TableUI>() != null)
            return new(thing, InteractionKind.Workshop, mark);
        if (Has(name, "stair")) return new(thing, InteractionKind.Stairs, mark);
        if (thing.Tag == GlobalConfig.TAG_GOOD_GUY && thing.GetComponent<ZombieObjectHolder>() != null)
            return new(thing, InteractionKind.Npc, mark);

        foreach (var workshop in workshops)
            if (Has(name, MarkName) && Has(parent, workshop)) return new(thing, InteractionKind.Workshop, thing);
        foreach (var known in atHome)
            if (mark != null && Has(name, known.Name)) return new(thing, known.Kind, mark);
        return null;
    }

    /// <summary>Does what a touch by the player does.</summary>
    public void Use()
    {
        if (Thing == null) return;
        if (GlobalConfig.IsStoryMode && Thing.GetComponent<NPCObjectHolder>() is { } npc) npc.TellStory();
        else if (Thing.GetComponent<Touchable>() is { } touchable) touchable.Touch();
        else Thing.GetComponent<Tappable>()?.Tap();
    }

    private static bool IsSearched(SceneObject thing) =>
        thing.GetComponent<SceneChestBox>() != null || thing.GetComponent<SceneZombieDiedChest>() != null
        || thing.GetComponent<ActiveSceneMissionItem>() != null || thing.GetComponent<PassiveSceneMissionItem>() != null;

    private static bool Has(string name, string part) => name.Contains(part, StringComparison.OrdinalIgnoreCase);
}
