namespace KeepTheLamp;

/// <summary>Shows the trader's name, and the relationship now and after this trade.</summary>
public sealed class TradeSmallStuffCp : Component
{
    private const float SlideSeconds = 0.25f;

    public Text bagNameTF;
    public Text relationshipTF;
    public Text pointsTF;
    public Image relationshipBar;

    /// <summary>The bar after the trade, which lies behind the present one.</summary>
    public Image gainBar;

    public void Refresh(NPCActorVo npc, int gain)
    {
        var texts = QuillBoxFacade.I18N;
        bagNameTF.text = string.Format(texts.GetText("Dialog_TradeNPC_01"), texts.NameOf(npc.npcMetaID));
        relationshipTF.text = texts.GetText(npc.relationship switch
        {
            <= GlobalConfig.NPC_RELATIONSHIP_LOW => "Dialog_TradeNPC_04",
            <= GlobalConfig.NPC_RELATIONSHIP_MIDDLE => "Dialog_TradeNPC_05",
            _ => "Dialog_TradeNPC_06",
        });
        pointsTF.text = gain > 0 ? Invariant($"{npc.relationship} <color=#a9c96a>+{gain}</color>") : Invariant($"{npc.relationship}");
        Slide(relationshipBar, npc.relationship);
        Slide(gainBar, npc.relationship + gain);
    }

    private static void Slide(Image bar, int points)
    {
        bar.KillTweens();
        bar.TweenFill(Math.Min(1, (float)points / GlobalConfig.NPC_RELATIONSHIP_HIGHT), SlideSeconds).Unscaled();
    }
}
