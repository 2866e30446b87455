namespace KeepTheLamp.Tests.Content;

public sealed class BuildingTableTests : TableCheck
{
    /// <summary>The longest free stretch of a floor that can be split into rooms.</summary>
    private const int LongestRun = 9;

    [Test]
    public void Buildings()
    {
        var buildings = MetaSceneGenerate.instance.buildingList;
        // These five have to exist whatever else the table holds. The loop below checks only rows
        // that are there and would not notice that one is gone.
        foreach (var id in "Street SafeHouse NPC Tutorial Airport".Split(' '))
            faults.NeedOneOf("Tables/SceneGenerateConfig.json buildingList", id, buildings.Select(building => building.ID), "building");

        foreach (var building in buildings)
        {
            var row = "Tables/SceneGenerateConfig.json buildingList " + building.ID;
            faults.NeedText(row, building.ID + "_Name");
            faults.NeedText(row, building.ID + "_Desc");
            faults.Need(row + ".level", building.level is >= 1 and <= 3, "must be 1 to 3");
            faults.Need(row + ".enemyIDList", building.enemyIDList.Length > 0, "somebody has to be in");
            foreach (var item in building.dropItemList) faults.NeedItem(row + ".dropItemList", item);
            // The pattern also fails on null, so an enemy without an actor row is reported just
            // like one whose enemyValue is 0.
            foreach (var enemy in building.enemyIDList)
                faults.Need($"{row}.enemyIDList {enemy}", MetaActorConfig.instance.GetActorInfo(enemy) is { enemyValue: > 0 },
                    "needs an actor row with an enemyValue, or the building never fills up");

            // The street and the airport are scenes of their own, a safe house is one large room.
            if (building.ID is "Street" or "Airport" or "SafeHouse") continue;

            foreach (var layout in building.buildingTemplateList) CheckLayout(layout, row);
            // The tutorial's style list is left out, but its layouts were checked just above,
            // along with the style of each room placed in them.
            foreach (var style in building.roomStyleList.Where(_ => building.ID != "Tutorial")) CheckStyle(style.key, row);
        }
        // Checked by name, so this style needs its rooms even if no building lists it.
        CheckStyle("House_L3", "Tables/SceneGenerateConfig.json roomList");
        foreach (var template in MetaBuildingTemplateConfig.instance.allMapInfoList)
            faults.Need("Tables/TemplatePool.json " + template.name, !template.name.StartsWith('R'),
                "would be read as a size: names can't begin with R");
    }

    /// <summary>
    /// A layout key is either a size to be filled at random or the name of a fixed template. For a
    /// size only the range can be checked, for a template each room and floor.
    /// </summary>
    private void CheckLayout(MetaSceneGenerateBuildingTemplateInfo layout, string row)
    {
        if (layout.IsRandom())
        {
            layout.GetRandomTypeBuildingSize(out var width, out var floors, out _);
            faults.Need($"{row} {layout.key}", width is > 0 and <= LongestRun && floors > 0, $"must be 1 to {LongestRun} tiles wide");
            return;
        }

        // Find gives null for an unknown name. The fault then lists the known names, and the
        // method has to return, because all that follows reads the template.
        var template = Array.Find(MetaBuildingTemplateConfig.instance.allMapInfoList, template => template.name == layout.key);
        if (template == null)
        {
            faults.Add($"{row} {layout.key}", "is no size and no fixed building", layout.key,
                MetaBuildingTemplateConfig.instance.allMapInfoList.Select(known => known.name));
            return;
        }

        // The tiles, as column and floor, that earlier rooms of this template already cover.
        var taken = new HashSet<(int, int)>();
        foreach (var room in template.allTileInfoList)
        {
            var where = $"Tables/TemplatePool.json {template.name} {room.key}";
            // A room covers "size" tiles from tileX on: at 2 with size 3 it takes columns 2, 3 and
            // 4. Add returns false for a tile that is taken, so another room that starts at 4 on
            // the same floor is reported. A tile beyond the width or height fails before Add and
            // is not entered.
            for (var x = room.tileX; x < room.tileX + room.size; x++)
                faults.Need(where, x < template.width && room.tileY < template.height && taken.Add((x, room.tileY)),
                    "lies outside or on another room");
            NeedRoom(room.styleID, room.size, where);
        }
        // The second half of the condition skips the loop for a building with a single floor,
        // which needs no lift. With two or more, each floor needs a Lift room of its own, the
        // ground floor included.
        for (var floor = 0; floor < template.height && template.height > 1; floor++)
            faults.Need($"Tables/TemplatePool.json {template.name}, floor {floor}",
                template.allTileInfoList.Any(room => room.styleID == "Lift" && room.tileY == floor), "has no lift");
    }

    private void CheckStyle(string style, string row)
    {
        // A building lists a style without a size, so the style has to offer rooms of size 1, 2
        // and 3 alike.
        for (var size = 1; size <= 3; size++) NeedRoom(style, size, row);
    }

    private void NeedRoom(string style, int size, string where)
    {
        var rooms = MetaSceneGenerate.instance.roomList.Where(room => room.roomStyle == style && room.roomSize == size).ToList();
        // Rooms of weight 0 don't count, because the weighted pick for rooms never chooses them. A
        // style that had only such rooms would come up empty.
        faults.Need(where, rooms.Exists(room => room.weight > 0), $"there is no room of the style \"{style}\" and size {size}");
        // The template is checked for rooms of weight 0 as well, so a room can be given a weight
        // later without a surprise.
        foreach (var room in rooms)
            faults.NeedOneOf(where, room.prefabID, MetaPrefabPath.instance.PrefabPath.Keys, "template in PrefabConfig.json");
    }

    [Test]
    public void Map_layouts()
    {
        Check("Tables/BornMapPool.json", MetaMapPoolConfig.instance.bornMapPool, isStart: true);
        Check("Tables/NormapMapPool.json", MetaMapPoolConfig.instance.normalMapPool, isStart: false);

        // Six layouts with exactly two StoryPlaces each make 12 places, which is the upper limit
        // here.
        var landmarks = MetaSceneGenerate.instance.GetNewMustShowBuildingList().Count;
        faults.Need("Tables/SceneGenerateConfig.json buildingList", landmarks is >= 6 and <= 12,
            $"{landmarks} buildings must show, but a map has places for 6 to 12");
    }

    private void Check(string file, MetaEachMapPoolInfo pool, bool isStart)
    {
        faults.Need(file, pool.allMapInfoList.Length >= 6, "a map needs 6 layouts");
        foreach (var layout in pool.allMapInfoList)
        {
            var tiles = layout.allTileInfoList;
            // A fault names the layout by its tiles, for example "NPC@3,4" for a tile in column 3
            // and row 4.
            var where = $"{file} layout with {string.Join(' ', tiles.Select(tile => $"{tile.key}@{tile.tileX},{tile.tileY}"))}";

            faults.Need(where, tiles.All(tile => tile is { tileX: >= 0 and < 10, tileY: >= 0 and < 10 }), "tiles go from 0 to 9");
            // DistinctBy keeps one tile for each position, so a smaller count means that at least
            // two tiles share one.
            faults.Need(where, tiles.DistinctBy(tile => (tile.tileX, tile.tileY)).Count() == tiles.Length, "two buildings share a tile");
            faults.Need(where, Count("SafeRoom") >= 1 && Count("NPC") >= 1 && Count("StoryPlace") == 2,
                "must have a SafeRoom, an NPC and two StoryPlaces");
            // For the normal pool the first half is true and the rule is skipped. In the start
            // pool it holds for each SafeRoom, as a layout may have more than one.
            faults.Need(where, !isStart || tiles.All(tile => tile.key != "SafeRoom" || tile.tileX > 0),
                "the player starts left of the house, so it can't stand in column 0");
            // The three special keys were counted above and are skipped here. Any other key has to
            // be a building of the type RANDOM_SHOW, so a known building of another type is
            // reported too.
            foreach (var tile in tiles.Where(tile => tile.key is not ("SafeRoom" or "StoryPlace" or "NPC")))
                faults.NeedOneOf(where, tile.key, MetaSceneGenerate.instance.buildingList.Where(
                    building => building.buildingType == BUILDING_TYPE.RANDOM_SHOW).Select(building => building.ID), "ordinary building");

            int Count(string key) => tiles.Count(tile => tile.key == key);
        }
    }
}
