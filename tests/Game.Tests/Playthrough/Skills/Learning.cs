using static KeepTheLamp.Tests.Playthrough.Sight;

namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Raises skills, in any building or street.</summary>
public static class Learning
{
    /// <param name="id">One of the first five skills, which are visible without scrolling.</param>
    /// <returns>Whether the day and the coins allowed it.</returns>
    public static bool Learn(this Bot bot, string id)
    {
        bot.AnswerDialogs();
        bot.Note($"learns {id}");
        // The first press may only end the glow of the button.
        for (var press = 0; press < 2 && !IsOpen(nameof(SkillUI)); press++)
        {
            bot.Press(Key.K);
            bot.Wait(0.4f);
        }
        if (!IsOpen(nameof(SkillUI))) return false;

        var level = SkillDataMgr.Instance.GetSkillServerLvByID(id);
        bot.Tap("Viewport/Content/" + id);
        bot.Press(Key.C);
        bot.Press(Key.E);
        bot.Wait(1);
        bot.AnswerDialogs();
        return SkillDataMgr.Instance.GetSkillServerLvByID(id) > level;
    }
}
