/*
 * Draws one icon for each reward and holds the list while the dialog is open. OnShow only
 * displays; OnHide broadcasts the same list as the gain and then empties the field, so the rewards
 * of one showing go out once.
 */
namespace KeepTheLamp;

/// <summary>Shows the contents of a reward box. The player gets them when the dialog is closed. Only scripts open it.</summary>
public sealed class TreasureBoxInfoDialog : QBDialogBasic, IShow<List<ItemVo>>
{
    public ObjectTemplate TreasureBoxIconPrefab;
    public SceneObject iconRootTrans;
    public Text turnChipTF;

    private List<ItemVo> shownItems = [];

    public void OnShow(List<ItemVo> rewards)
    {
        shownItems = rewards;
        iconRootTrans.DestroyChildren();
        foreach (var reward in rewards) TreasureBoxIconPrefab.Copy<TreasureBoxIcon>(iconRootTrans).Refresh(reward.metaID, reward.num);

        // A mastered skill is announced with coins. The text has room for one, so the last such
        // skill in the list decides the number, and without one the text is hidden.
        var mastered = rewards.FindLast(reward => TreasureBoxListDialogMediator.IsMasteredSkill(reward.metaID));
        turnChipTF.SceneObject.SetActive(mastered != null);
        if (mastered == null) return;

        var coins = MetaSkillConfig.instance.GetSkillTurnChipNum(mastered.metaID);
        turnChipTF.text = string.Format(QuillBoxFacade.I18N.GetText("Dialog_OpenChest_02"), coins);
    }

    public override void OnHide()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAIN_TREASURE_BOX_TURN_CHIP_REWARD, shownItems);
        shownItems = [];
    }
}
