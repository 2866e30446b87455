namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Notices when the bot makes no progress: when place, things and the enemies' health are all as they have been before.</summary>
public sealed class Patience
{
    public const int Seconds = 60;

    private readonly HashSet<int> seen = [];
    private double lastLook = double.NegativeInfinity;
    private int looksWithoutNews;

    public bool HasRunOut()
    {
        // The clock also begins anew when the program is restarted.
        if (Math.Abs(Time.RealNow - lastLook) < 1) return false;
        lastLook = Time.RealNow;
        looksWithoutNews = seen.Add(Situation()) ? 0 : looksWithoutNews + 1;
        return looksWithoutNews >= Seconds;
    }

    private static int Situation() => HashCode.Combine(
        Scenes.Current,
        (Sight.Run.date.day, Providing.WideAwakeFor > 0 ? Sight.Run.date.hour : 0),
        Sight.Map.player.Tile,
        Sight.IsOnFoot ? Vector2.Round(Sight.Hero.Position) : default,
        (Sight.Enemies.Sum(enemy => enemy.vo!.blood), HouseLeft()),
        Sight.Bag.Sum(item => item.num),
        (Sight.TopWindow?.Name, Questing.SecondsLeft, GuideMgr.Instance.CurGuideId),
        StoryMeans());

    private static (int, int, int, int) StoryMeans() => GlobalConfig.IsStoryMode && Current.Hero is { } hero
        ? (hero.coin, hero.energe, hero.fightPower, Outfitting.Worn.Sum(piece => piece.starExp))
        : default;

    private static int HouseLeft()
    {
        DFGameMgr.Instance.GetSafeHouseHp(out var left, out _);
        return left + Sight.All<SceneWeaponStuff>().Sum(cannon => cannon.Hp);
    }
}
