namespace KeepTheLamp;

/// <summary>What comes over the radio as the days go by.</summary>
public static class BigMapDialogueInitHelper
{
    /// <summary>The first talk that is due, and no more until the map is opened again.</summary>
    public static bool TryToShowDialogue()
    {
        var run = Current.Run;
        foreach (var (talk, day) in GlobalConfig.BIG_MAP_DIALOGUES)
        {
            if (run.date.day < day || run.IsHaveTalkHistory(talk)) continue;

            Tools.Instance.HoldTalk(talk, isRunFinishAction: true);
            return true;
        }
        return false;
    }
}
