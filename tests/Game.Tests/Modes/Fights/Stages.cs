using KeepTheLamp.LocalServer;

namespace KeepTheLamp.Tests.Modes.Fights;

/// <summary>Gets a test into the places of the story mode. "2_6" is the sixth place of the second chapter.</summary>
public static class Stages
{
    public const int Buns = 16;

    /// <summary>
    /// Two weapons for each quality: a wide one, as the story gives it to the hero, and a spare one for when that is worn out.
    /// </summary>
    private static readonly int[][] usualWeapons = [[4, 2], [7, 8], [14, 15], [21, 22]];

    /// <summary>The places from which on the hero needs gear of the next quality, because the zombies get much tougher.</summary>
    private static readonly string[] walls = ["2_1", "3_6", "5_1"];

    private static CheckPointInfo[] Places => DungeonConfig.Instance.checkpoint;

    /// <summary>Brings a game to the title with all places before this one won and a hero of exactly the power that it advises.</summary>
    /// <param name="weapons">Weapons in place of the usual two.</param>
    public static LoggedInGame ReadyFor(this LoggedInGame game, string place, params int[] weapons)
    {
        var index = IndexOf(place);
        var (hero, bag, outfit) =
            (game.Server.The<StoryHero>(), game.Server.The<StoryBag>(), game.Server.The<KeepTheLamp.LocalServer.Outfit>());
        var quality = 1 + walls.Count(wall => IndexOf(wall) <= index);
        hero.cleared = index;
        hero.Learn(Places.Take(index).Sum(won => won.EXP));
        if (index > 0)
        {
            foreach (var id in weapons.Length > 0 ? weapons : usualWeapons[quality - 1]) Give(bag.weapons, outfit.weapons, id);
            bag.Add(Buns, 3);
            outfit.items.Add(Buns);
        }
        foreach (var garment in EquipConfig.Instance.equipment.Where(row => row.level == quality).DistinctBy(row => row.Type))
            if (IsTooWeak()) Give(bag.clothes, outfit.clothes, garment.ID);

        for (var level = 1; IsTooWeak(); level++)
        {
            hero.level = Math.Max(hero.level, level);
            foreach (var piece in bag.weapons.Values.Concat(bag.clothes.Values)) (piece.level, piece.stars) = (level, level / 10);
        }
        game.Restart();
        CombatMgr.Instance.SelectMapIndex = index;
        return game;

        bool IsTooWeak() => outfit.FightPower < Places[index].fight;

        static void Give(SortedDictionary<int, Piece> owned, List<int> worn, int id)
        {
            owned[id] = new Piece();
            worn.Add(id);
        }
    }

    /// <summary>Enters a place and skips the talk before the fight.</summary>
    public static LoggedInGame EnterPlace(this LoggedInGame game, string place, params int[] weapons)
    {
        game.ReadyFor(place, weapons).EnterStory().Step(0.3f);
        UIMgr.Instance.CloseUI(nameof(GameTalkUI));
        game.Step(0.3f);
        return game;
    }

    /// <summary>Puts the hero beside a thing at once. No enemy wakes.</summary>
    public static void StandAt(this LoggedInGame game, Component thing)
    {
        game.PutHeroAt(thing.Transform.Position - new Vector2(0.6f, 0));
        game.Step(1.2f);
    }

    private static int IndexOf(string place) => Array.FindIndex(Places, row => row.ID == place);

    /// <summary>Starts a fight of the story mode without a building. No death ends it.</summary>
    public static void FightWithoutEnd()
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_STORY;
        CombatMgr.Instance.SelectMapIndex =
            Array.FindIndex(DungeonConfig.Instance.checkpoint, row => row.pass == (short)CombatPassType.Arrival);
    }
}
