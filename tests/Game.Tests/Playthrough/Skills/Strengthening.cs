using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>
/// Improves weapons and clothes in the equipment room of the story mode. Each method goes from the home screen and back to it.
/// </summary>
public static class Strengthening
{
    private const float SecondsForStar = 8;

    /// <summary>The time between two clicks. It is longer than a double click, which counts as one.</summary>
    private const float Pause = 0.1f;

    private static StrengthenMgr Checks => StrengthenMgr.Instance;

    private static EquipControlUI Room => UIMgr.Instance.GetOpen<EquipControlUI>()!;

    public static void TakeSparesApart(this Bot bot)
    {
        while (Outfitting.Spare.Any())
        {
            bot.Note("takes apart what he doesn't wear");
            bot.EnterRoom();
            bot.Tap("Tabs/TakeApart");
            bot.Tap("EquipControlUI/ContentPanel/ActionBtn");
            bot.Press(Key.Enter);
        }
        bot.AnswerDialogs();
    }

    /// <summary>Strengthens all pieces with a red dot, the lowest level first.</summary>
    public static void Strengthen(this Bot bot)
    {
        BagEquipBase? last = null;
        while (Outfitting.Worn.Where(piece => Checks.CheckEquipStrengAble(piece.id, piece.Kind))
            .MinBy(piece => piece.intensify) is { } piece)
        {
            bot.Note($"strengthens {piece.Kind} {piece.id} at level {piece.intensify}");
            if ((last?.id, last?.Kind) != (piece.id, piece.Kind)) bot.Pick(last = piece);
            bot.Tap("EquipControlUI/ContentPanel/ActionBtn");
            bot.Wait(Pause);
        }
        bot.AnswerDialogs();
    }

    /// <summary>Adds stars where there are enough chips, the strongest piece first.</summary>
    public static void AddStars(this Bot bot)
    {
        while (Outfitting.Worn.Where(piece => Checks.CheckEquipUpStarAble(piece.id, piece.Kind)).MaxBy(piece => piece.fight) is { } piece)
        {
            bot.Note($"feeds chips to {piece.Kind} {piece.id}");
            bot.Pick(piece);
            bot.Tap(Room.starBtn);
            var screen = UIMgr.Instance.GetOpen<EquipStarUpUI>()!;
            bot.Tap(screen.starBtn);
            bot.WaitUpTo(SecondsForStar, () => !World.HasPost && !screen.maskObj.IsActive);
            bot.AnswerDialogs();
        }
    }

    private static void EnterRoom(this Bot bot)
    {
        if (IsOpen(nameof(EquipControlUI))) return;
        bot.AnswerDialogs();
        bot.Tap("SetUpSceneUI/Bottom/Equipment");
    }

    private static void Pick(this Bot bot, BagEquipBase piece)
    {
        bot.EnterRoom();
        bot.Tap(piece is BagWeapon ? "Tabs/Weapons" : "Tabs/Clothes");
        bot.TapEntry(Room.listView, new BagShowItem(piece.id, piece.Kind));
    }
}
