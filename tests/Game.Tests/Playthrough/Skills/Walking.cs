using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Walks through buildings: opens doors, uses lifts and fights enemies on the way.</summary>
public static class Walking
{
    private const float ArmsLength = 1.2f, RightThere = 0.2f;
    private const float SecondsOfStride = 3, SecondsOfSearch = 8;

    public static void WalkTo(this Bot bot, Component thing)
    {
        while (thing != null && !IsAt(thing))
        {
            if (!bot.DealWithTrouble()) bot.Approach(thing, until: () => Fighting.Threat != null);
        }
    }

    /// <summary>Walks to a thing and clicks it, until a condition holds or the thing is gone.</summary>
    public static void Use(this Bot bot, Component thing, Func<bool> until)
    {
        while (thing != null && !until())
        {
            if (bot.DealWithTrouble()) continue;
            if (IsAt(thing)) bot.Click(thing, until);
            else bot.Approach(thing, until: () => Fighting.Threat != null);
        }
    }

    /// <summary>Leaves by the nearest exit, to the map.</summary>
    public static void Leave(this Bot bot)
    {
        bot.Note("leaves");
        while (!IsOnMap)
        {
            if (bot.HasBeatenBoss && IsOnFoot) bot.ClearBuilding();
            else if (IsOnFoot && Nearest(All<SceneExitSign>()) is { } exit) bot.Use(exit, until: () => IsOnMap || bot.HasBeatenBoss);
            else if (!bot.AnswerDialogs()) bot.Wait();
        }
        bot.Wait();
    }

    /// <summary>Walks one part of the way: by lift, through the next door, or along the floor.</summary>
    public static void Approach(this Bot bot, Component thing, Func<bool> until)
    {
        var stop = FloorsUp(thing) == 0
            ? thing
            : Nearest(All<SceneLift>()) ?? throw bot.Stuck($"No lift leads to {thing.SceneObject.Name}");
        stop = DoorBefore(stop) ?? stop;

        if (stop == thing || !IsAt(stop)) bot.Stride(stop, until);
        else if (stop is SceneDoorStuff door) bot.Open(door);
        else bot.Ride((SceneLift)stop, FloorsUp(thing));
    }

    /// <summary>The first closed door on the way to a thing on this floor.</summary>
    public static SceneDoorStuff? DoorBefore(Component thing) => Nearest(All<SceneDoorStuff>().Where(door =>
        !door.IsOpen && !door.IsBroken && FloorsUp(door) == 0 && Ahead(door) * (Ahead(thing) - Ahead(door)) > 0));

    public static bool IsAt(Component thing) => FloorsUp(thing) == 0 && Distance(thing) < ArmsLength && DoorBefore(thing) == null;

    public static bool DealWithTrouble(this Bot bot) =>
        bot.AnswerDialogs() || bot.FightWhoIsNear() || bot.SeeOffIntruders() || bot.LookAfterHimself();

    /// <summary>At home, kills enemies that are further away too: as long as one lives, the house refuses all work.</summary>
    private static bool SeeOffIntruders(this Bot bot)
    {
        if (!Current.Map.IsInSafeHouse || GlobalConfig.IsDefenceNight || !IsOnFoot || Nearest(Enemies) is not { } intruder) return false;

        bot.Kill(intruder);
        return true;
    }

    private static void Stride(this Bot bot, Component to, Func<bool> until) => bot.Hold(Ahead(to) < 0 ? Key.A : Key.D, SecondsOfStride,
        () => to == null || Distance(to) < ArmsLength || TopWindow != null || until());

    private static void Open(this Bot bot, SceneDoorStuff door)
    {
        bot.Note("opens a door");
        bot.Click(door, until: () => door.IsOpen || door.IsBroken);
    }

    private static void Ride(this Bot bot, SceneLift lift, int floors)
    {
        var floor = lift.CurrentFloor + floors;
        bot.Note($"rides to floor {floor}");
        bot.Click(lift, until: () => FloorsUp(lift) != 0);
        if (TopWindow?.GetComponent<ElevatorChoiceFloorDialog>() is { } buttons)
        {
            var lowest = All<SceneLift>().Min(other => other.CurrentFloor);
            bot.Tap(buttons.toggleGroup.SceneObject.Children[floor - lowest]);
            bot.Press(Key.Enter);
        }

        // The camera has to follow before anything can be clicked.
        bot.WaitUpTo(0.5f, () => Fighting.Threat != null);
    }

    /// <summary>Clicks a thing, or uses the key if something covers all of it.</summary>
    public static void Click(this Bot bot, Component thing, Func<bool> until)
    {
        var spot = thing.SceneObject.GetComponentsBelow<Collider>()
            .Select(shape => FreeSpot(shape.Bounds, found => found != null && found.IsWithin(thing.SceneObject)))
            .FirstOrDefault(spot => spot != null);
        if (spot != null) bot.Tap(spot.Value);
        else bot.PressKeyAt(thing);

        // The key may have used a body that lies in front of the thing.
        var searches = spot == null || thing is IInteractiveable { IsPlayUseInteractiveItemAnimation: true };
        bot.WaitUpTo(searches ? SecondsOfSearch : 1, () => thing == null || until() || TopWindow != null || Fighting.Threat != null);
    }

    /// <summary>Steps right up to a thing and presses the key, which uses the nearest thing.</summary>
    private static void PressKeyAt(this Bot bot, Component thing)
    {
        if (Distance(thing) > RightThere)
            bot.Hold(Ahead(thing) < 0 ? Key.A : Key.D, 1, () => thing == null || Distance(thing) < RightThere);
        bot.Press(Key.E);
    }
}
