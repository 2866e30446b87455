namespace KeepTheLamp;

/// <summary>The row of something that fits a slot, with the differences from the present contents.</summary>
public sealed class EquipInstallView : Component
{
    public ItemView itemView;
    public Text title;
    public Text desc;
    public SceneObject wearBtn;
    public SceneObject takeOffBtn;

    /// <summary>The lines for attack, defence and health.</summary>
    public AttrItem[] attrItems = [];

    private BagShowItem candidate;
    private int oldId;
    private Action? done;

    public void SetData(int id, EquipType equipType, Action whenDone, int wornId)
    {
        var kind = BagMgr.KindOf(equipType);
        (candidate, oldId, done) = (new BagShowItem(id, kind), wornId, whenDone);
        itemView.SetItemId(id, kind, showBagCount: true);
        itemView.SetTouchAction(_ => UIMgr.Instance.Open<ItemDetailUI>().SetItemId(id, kind, AttributeOpenType.Bag));
        wearBtn.SetActive(!candidate.IsWorn);
        takeOffBtn.SetActive(candidate.IsWorn);

        var (next, now) = (candidate.Piece, BagMgr.Instance.GetPiece(oldId, kind));
        attrItems[0].SetValue(QuillBoxFacade.I18N.GetText("HeroInfoUI_AttackChange"), next?.attack - now?.attack ?? 0);
        attrItems[1].SetValue(QuillBoxFacade.I18N.GetText("HeroInfoUI_ArmourChange"), next?.def - now?.def ?? 0);
        attrItems[2].SetValue(QuillBoxFacade.I18N.GetText("HeroInfoUI_HealthChange"), next?.hp - now?.hp ?? 0);

        var item = StoryItem.Of(id, kind);
        title.text = item.Name;
        desc.text = kind == BagItemType.Equip ? "" : item.WhatItDoes;
    }

    public void OnClick()
    {
        if (candidate.Piece != null) ButtonEvents.Play(SoundManger.FX.Dress);
        ServerDataMgr.Instance.RpgWearEquipReq(candidate.itemType, candidate.IsWorn ? 0 : candidate.id, oldId);
        done?.Invoke();
    }
}
