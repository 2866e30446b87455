namespace KeepTheLamp;

/// <summary>Begins the radio talks that come on certain days when the map is opened.</summary>
public static class BigMapDialogueInitHelper
{
    /// <summary>Begins the first talk that is due. A second one waits until the map is opened again.</summary>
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
