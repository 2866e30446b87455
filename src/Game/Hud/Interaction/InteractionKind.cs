namespace KeepTheLamp;

/// <summary>The kinds of things that the hero can use. Scripts get them as numbers, so a new one comes last.</summary>
public enum InteractionKind { None, Exit, Switch, Chest, Workshop, Npc, Stairs, OldMan, DefenceEntry, HouseUpgrade, PickUp, Door }

public static class InteractionKinds
{
    /// <summary>The picture on the button and on the mark over the thing.</summary>
    public static Picture? Icon(this InteractionKind kind) => Resources.Load<Picture>(kind switch
    {
        InteractionKind.Door => "Img/Icon/func_9",
        InteractionKind.Stairs => "Img/Icon/func_10",
        InteractionKind.Switch or InteractionKind.Workshop => "Img/Icon/func_2",
        InteractionKind.Chest => "Img/Icon/func_3",
        InteractionKind.Npc => "Img/Icon/func_4",
        InteractionKind.OldMan => "Img/Icon/func_5",
        InteractionKind.DefenceEntry => "Img/Icon/func_6",
        InteractionKind.HouseUpgrade => "Img/Icon/func_7",
        InteractionKind.PickUp => "Img/Icon/func_8",
        _ => "Img/Icon/func_1",
    });
}
