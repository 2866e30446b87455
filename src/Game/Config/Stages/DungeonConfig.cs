using System.Globalization;

namespace KeepTheLamp;

/// <summary>The places of the story mode, with their rooms, zombies and boxes.</summary>
public sealed class DungeonConfig : TableReader<DungeonConfig>
{
    public const int CheckPointsPerChapter = 10;

    public CheckPointInfo[] checkpoint = [];
    public RoomInfo[] room = [];
    public PoolInfo[] pool = [];
    public RoomPrefabInfo[] list = [];
    public ChapterInfo[] chapter = [];
    public PassInfo[] pass = [];
    public BoxInfo[] box = [];

    public void Initialize(string json) => Read("Dungeon", json);

    public CheckPointInfo? GetCheckPointInfo(int index) => checkpoint.At(index, "===============");

    /// <param name="id">Chapter and level, such as "2_3".</param>
    public CheckPointInfo? GetCheckPointInfo(string id)
    {
        if (TryParse(id, out var chapterNumber, out var level))
            return GetCheckPointInfo((chapterNumber - 1) * CheckPointsPerChapter + level - 1);

        Log.Info($"===============no chapter and level in \"{id}\"");
        return null;
    }

    public BoxInfo? GetBoxInfoById(int id) => box.At(id - 1, "===============");

    public RoomInfo? GetRoomInfoById(int id) => room.At(id - 1, "===============");

    public PoolInfo? GetPoolInfoById(int id) => pool.At(id - 1, "===============", "====id===", id);

    public ChapterInfo? GetChapterInfoByIndex(int index) => chapter.At(index, "===============", "====index===", index);

    public PassInfo? GetPassInfoById(int id) => pass.At(id - 1, "===============", "====id===", id);

    public RoomPrefabInfo? GetRoomPrefabInfoById(int id) => list.At(id - 1, "===============");

    /// <summary>The parts of the room from left to right, as a list of the caller's own.</summary>
    public List<int> GetRoomBuildListByRoomId(int id) => [.. room[id - 1].structure];

    /// <summary>How many zombies each part of the room begins with.</summary>
    public List<int> GetRoomMonsterListByRoomId(int id) => [.. room[id - 1].zombie.Select(part => (int)part.count)];

    public int GetRoomBuildWidthById(int id) => room[id - 1].structure.Sum(part => list[part - 1].size);

    public bool IsBoss(RoomItemInfo zombies) =>
        GetPoolInfoById(zombies.pool)!.zombies.Any(id => CharacterConfig.Instance.GetZombiesInfoById(id) is { boss: 1 });

    public int GetRandomZombiesIdByPoolId(int id) => PickFrom(pool[id - 1].zombies);

    public int GetRandomItemIdByPoolId(int id) => PickFrom(pool[id - 1].supplies);

    public int GetRandomNPCIdByPoolId(int id) => PickFrom(pool[id - 1].NPC);

    private static int PickFrom(int[] ids) => ids[Dice.Range(0, ids.Length)];

    private static bool TryParse(string id, out int chapterNumber, out int level)
    {
        (chapterNumber, level) = (0, 0);
        var parts = id.Split('_', StringSplitOptions.RemoveEmptyEntries);
        var numbers = new int[parts.Length];
        for (var i = 0; i < parts.Length; i++)
            if (!int.TryParse(parts[i], NumberStyles.Integer, CultureInfo.InvariantCulture, out numbers[i])) return false;
        if (numbers.Length < 2) return false;

        (chapterNumber, level) = (numbers[0], numbers[1]);
        return true;
    }
}
