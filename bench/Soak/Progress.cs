using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Bench.Soak;

/// <summary>Watches whether the player gets anywhere, whether the bot or the monkey plays. Its times are in frames.</summary>
internal sealed class Progress
{
    private const int TenMinutes = 10 * 60 * 60;

    private readonly List<int> stalls = [];
    private (string Scene, Vector2 Place, QBIntVector2 Tile, bool SeesTitleOrHome) last;
    private int frame, lastMove;

    /// <summary>After each frame.</summary>
    public void Look()
    {
        frame++;
        var now = (Scenes.Current, Sight.IsOnFoot ? Vector2.Round(Sight.Hero.Position / 2) : default, Sight.Map.player.Tile,
            Scenes.Current == GlobalConfig.SCENE_WELCOME && Sight.TopWindow == null);
        if (!now.Equals(last)) (last, lastMove) = (now, frame);
    }

    public bool HasMovedWithin(int frames) => frame - lastMove < frames;

    /// <returns>How many there were in the last ten minutes.</returns>
    public int CountStall()
    {
        stalls.Add(frame);
        return stalls.Count(stall => frame - stall < TenMinutes);
    }
}
