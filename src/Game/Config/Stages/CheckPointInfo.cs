namespace KeepTheLamp;

/// <summary>One place of the story mode: its rooms, how it is won, what it costs and what it pays.</summary>
public sealed class CheckPointInfo
{
    /// <summary>Chapter and level, such as "2_3".</summary>
    public string ID = "";
    /// <summary>The part of each floor where the lift is, counted from 1. It matters only with more than one floor.</summary>
    public byte stairs;
    /// <summary>How many of the floors lie below ground.</summary>
    public byte baceFloor;
    public byte floor;
    /// <summary>
    /// Where in the world the hero starts, if not before the door. Against the clock he must not be able to wait outside.
    /// </summary>
    public short x_axis;
    /// <summary>1: the hero comes in at the right end of the building, and a way out lies at the left one.</summary>
    public byte fromRight;
    /// <summary>1: built without doors.</summary>
    public byte door;
    /// <summary>Room ids of the floors from the ground up, then those below ground from the deepest up.</summary>
    public short[] room_set = [];
    public string name { get => Phrases.Say(field); set; } = "";
    public byte level;
    /// <summary>Picks the light: see <see cref="CameraLightSwithFX"/>.</summary>
    public short time;
    public ItemIDAndCount[] award = [];
    /// <summary>An additional reward for the first victory.</summary>
    public ItemIDAndCount[] F_award = [];
    public int EXP;
    public int gold;
    /// <summary>The diamonds for the first victory.</summary>
    public int diamond;
    /// <summary>The energy that a try costs.</summary>
    public short expend;
    /// <summary>The power that is advised for this place.</summary>
    public int fight;
    /// <summary>How it is won; the row of that number in <see cref="DungeonConfig.pass"/> says it in words.</summary>
    public short pass;
    /// <summary>Whom to talk to.</summary>
    public short[] pass_1 = [];
    /// <summary>What to find.</summary>
    public ItemIDAndCount[] pass_2 = [];
    /// <summary>How many seconds to last.</summary>
    public short pass_3;
    public short[] talk = [];
    public string pass_note { get => Phrases.Say(field); set; } = "";

    /// <summary>What the player reads: "2-3 Last bus".</summary>
    public string Title => $"{ID.Replace('_', '-')} {name}";

    /// <summary>The experience for a sweep: half as much as for a fight.</summary>
    public int SweepExp => EXP / 2;

    /// <summary>The gold for a lost fight.</summary>
    public int DefeatGold => gold / 5;

    public bool IsFromRight => fromRight == 1;

    /// <summary>Whether the boss waits at the left end of a floor, and not at the right one.</summary>
    public bool IsBossAtTheLeft => room_set.Any(id =>
        DungeonConfig.Instance.GetRoomInfoById(id) is { zombie: [var first, ..] } && DungeonConfig.Instance.IsBoss(first));

    /// <summary>The number of the top floor. The ground floor is 0.</summary>
    public int TopFloor => floor - baceFloor - 1;
}

public sealed class ItemIDAndCount
{
    public int id;
    public int count;
}
