using static KeepTheLamp.Bargain;

namespace KeepTheLamp;

/// <summary>The trader's face, and what she says about the player's offer.</summary>
public sealed class TradeNPCTalkCp : Component
{
    public Image npcIcon;
    public Text npcTalkTF;

    /// <summary>The small sign beside her head.</summary>
    public Image moodIcon;

    private Verdict shown;

    public void Refresh(string npcMetaID, Verdict mood)
    {
        npcIcon.picture = ItemArt.At($"{GlobalConfig.NPC_ICON_FOLDER_PATH}/HeadIcon_{npcMetaID}");
        npcTalkTF.text = QuillBoxFacade.I18N.GetText(mood switch
        {
            Verdict.TooLittle => "Dialog_TradeNPC_08",
            Verdict.Fair => "Dialog_TradeNPC_09",
            Verdict.Generous => "Dialog_TradeNPC_10",
            _ => npcMetaID + "_TradeDefault",
        });
        moodIcon.SceneObject.SetActive(mood != Verdict.Waiting);
        if (mood != Verdict.Waiting) moodIcon.picture = ItemArt.At("Img/Trade/mood_" + mood);
        if (mood != shown) Act(mood);
        shown = mood;
    }

    /// <summary>Plays her reaction: she shakes her head, nods, or jumps for joy.</summary>
    public void Act(Verdict mood)
    {
        var head = npcIcon.Transform;
        head.KillTweens();
        (head.LocalAngle, head.LocalScale) = (0, Vector2.One);
        if (mood == Verdict.TooLittle) head.ShakeAngle(degrees: 9, swings: 4, seconds: 0.5f).Unscaled();
        else if (mood == Verdict.Fair) head.ShakeScale(new Vector2(0, 0.07f), swings: 2, seconds: 0.4f).Unscaled();
        else if (mood == Verdict.Generous) head.ShakeScale(new Vector2(0.1f, 0.16f), swings: 3, seconds: 0.5f).Unscaled();
        HudMotion.Pop(moodIcon.Transform);
    }
}
