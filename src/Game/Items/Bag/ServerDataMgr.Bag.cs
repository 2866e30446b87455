using Google.Protobuf;
using Pb;

namespace KeepTheLamp;

// The requests for the bag and the clothes of the story mode. The server decides, and the game takes over its answer.
// Requests that cost something go through Order, which ignores a second press of the same button.
public sealed partial class ServerDataMgr
{
    /// <summary>Instead of a number of chips: there are enough in the piece already, and it only gets its star.</summary>
    public const int OnlyPromote = -1;

    private const float SecondsBetweenTips = 0.4f;

    /// <param name="addId">What is put on; 0 for nothing.</param>
    /// <param name="outId">What is taken off; 0 for nothing.</param>
    public void RpgWearEquipReq(BagItemType bagItemType, int addId, int outId) => Order(
        GameConst.RpgWearEquipRequest,
        new RpgWearEquipRequest { Id = addId, Id2 = outId, Ntype = Tools.Instance.GetServerItemType(bagItemType) },
        RpgWearResponse.Parser, OnRpgWearResponse);

    /// <param name="id">The id of the chip.</param>
    public void RpgMixEquipReq(int id)
    {
        if (ItemConfig.Instance.GetItemInfoById(id) is not { } chip) return;

        Order(GameConst.RpgMixEquipRequest, new RpgMixEquipRequest { Id = chip.relationId, Ntype = chip.make },
            RpgMixEquipResponse.Parser, OnRpgMixEquipResponse);
    }

    public void RpgSellItemReq(int id, int count) => Order(
        GameConst.RpgSellItemRequest, new RpgSellItemRequest { Id = id, Num = count }, RpgSellItemResponse.Parser,
        answer => OnItemGone(answer.Id, answer.Num));

    public void RpgUseItemReq(int id) => Order(
        GameConst.RpgUseItemRequest, new RpgUseItemRequest { Id = id }, RpgUseItemResponse.Parser, answer => OnItemGone(answer.Id, 1));

    public void RpgAddIntensifyEquipReq(int id, BagItemType bagItemType) => Order(
        GameConst.RpgAddIntensifyEquipRequest,
        new RpgAddIntensifyEquipRequest { Id = id, Ntype = Tools.Instance.GetServerItemType(bagItemType) },
        RpgAddIntensifyEquipResponse.Parser, OnRpgAddIntensifyEquipResponse);

    public void RpgAddStarEquipReq(int id, BagItemType bagItemType, int chipId, int count) => Order(
        GameConst.RpgAddStarEquipRequest,
        new RpgAddStarEquipRequest { Id = id, Ntype = Tools.Instance.GetServerItemType(bagItemType), ChipId = chipId, Num = count },
        RpgAddStarEquipResponse.Parser, OnRpgAddStarEquipResponse);

    public void RpgResolveEquipReq(int id, BagItemType bagItemType) => Order(
        GameConst.RpgResolveEquipRequest, new RpgResolveEquipRequest { Id = id, Ntype = Tools.Instance.GetServerItemType(bagItemType) },
        RpgResolveEquipResponse.Parser, OnRpgResolveEquipResponse);

    /// <summary>Requests the bag from the server, and takes it over.</summary>
    public void RefreshBag() =>
        Ask(GameConst.BagRequest, new BagRequest(), BagResponse.Parser, BagMgr.Instance.InitData, showLoading: false);

    /// <summary>Asks for everything that the hero of the story mode can be paid with.</summary>
    private void RefreshPossessions()
    {
        RefreshBag();
        HeroAttributeReq();
        OnRpgGetDiamondRequest();
    }

    /// <summary>Puts a weapon or a garment into the bag. It replaces the one with the same id.</summary>
    public static void UpdateBagEquip(Pb.BagEquip bagEquip, int nType)
    {
        var kind = Tools.Instance.GetBagItemType(nType);
        if (kind == BagItemType.Weapon) BagMgr.Instance.UpdateWeapon(new BagWeapon(bagEquip));
        if (kind == BagItemType.Equip) BagMgr.Instance.UpdateEquip(new BagEquip(bagEquip));
        if (BagMgr.Instance.CheckItemEquiped(kind, bagEquip.Id)) DelegateMgr.Instance.LoginFinishListener.Send();
    }

    private static void ReceiveAndTell(IEnumerable<Pb.BagItem> items)
    {
        foreach (var (index, item) in items.Index())
        {
            BagMgr.Instance.UpdateItem(item.Id, item.Count);
            var tip = string.Format(QuillBoxFacade.I18N.GetText("FlyMsg_02"), StoryItem.Of(item.Id, BagItemType.Item).Name, item.Count);
            TipsMgr.Instance.OpenTips(tip, index * SecondsBetweenTips);
        }
    }

    private static void OnRpgWearResponse(RpgWearResponse answer)
    {
        var (hero, on, off) = (HeroMgr.Instance, answer.Id, answer.Id2);
        hero.HeroDataInfo.fightPower = answer.FightPower;
        switch (Tools.Instance.GetBagItemType(answer.Ntype))
        {
            case BagItemType.Item when on != 0: hero.UpdateItemList(on, off); break;
            case BagItemType.Item: hero.RemoveItem(off); break;
            case BagItemType.Weapon when on != 0: hero.UpdateWeaponList(on, off); break;
            case BagItemType.Weapon: hero.RemoveWeaponItem(off); break;
            case BagItemType.Equip when on != 0: hero.UpdateEquipList(on); break;
            case BagItemType.Equip when BagMgr.Instance.CheckItemEquiped(BagItemType.Equip, off):
                hero.RemoveEquipItem(BagMgr.Instance.GetEquipInfoById(off)!.Slot);
                break;
        }
        DelegateMgr.Instance.LoginFinishListener.Send();
    }

    private static void OnRpgMixEquipResponse(RpgMixEquipResponse answer)
    {
        ButtonEvents.Play(SoundManger.FX.StartUP);
        UpdateBagEquip(new Pb.BagEquip { Id = answer.Id, Count = 1 }, answer.Ntype);
        if (BagMgr.Instance.GetPiece(answer.Id, Tools.Instance.GetBagItemType(answer.Ntype)) is { } made)
            BagMgr.Instance.UpdateItem(made.ChipId, -StrengthenConfig.Instance.GetRechargeAlevelInfoByLevel(made.Quality).make);
        DelegateMgr.Instance.updateBagItem.Send();
        DelegateMgr.Instance.mixUpSuccess.Send(answer);
    }

    /// <summary>Called when an item was sold or used. The gold or energy for it comes with the hero's values.</summary>
    private void OnItemGone(int id, int count)
    {
        BagMgr.Instance.UpdateItem(id, -count);
        DelegateMgr.Instance.updateBagItem.Send();
        HeroAttributeReq();
    }

    private void OnRpgAddIntensifyEquipResponse(RpgAddIntensifyEquipResponse answer)
    {
        Current.Hero.coin = answer.Coin;
        UpdateBagEquip(answer.BagEquip, answer.Ntype);
        foreach (var spent in answer.ItemList) BagMgr.Instance.UpdateItem(spent.Id, -spent.Count);
        DelegateMgr.Instance.strengthSuccess.Send();
        DelegateMgr.Instance.heroAttributesChange.Send();
        AfterImprovement();
    }

    private void OnRpgAddStarEquipResponse(RpgAddStarEquipResponse answer)
    {
        var oldStar = BagMgr.Instance.GetPiece(answer.BagEquip.Id, Tools.Instance.GetBagItemType(answer.Ntype))?.star ?? 0;
        DelegateMgr.Instance.starUpData.Send(oldStar, answer);
        UpdateBagEquip(answer.BagEquip, answer.Ntype);
        BagMgr.Instance.UpdateItem(answer.ItemList.Id, -answer.ItemList.Count);
        DelegateMgr.Instance.starUpSuccess.Send();
        AfterImprovement();
    }

    private void AfterImprovement()
    {
        DelegateMgr.Instance.updateBagItem.Send();
        OnRpgTaskListRequest();
        HeroAttributeReq();
    }

    private void OnRpgResolveEquipResponse(RpgResolveEquipResponse answer)
    {
        BagMgr.Instance.RemoveItemByType(answer.Id, Tools.Instance.GetBagItemType(answer.Ntype));
        ReceiveAndTell(answer.ItemList);
        DelegateMgr.Instance.resolveEquipSuccess.Send();
        DelegateMgr.Instance.updateBagItem.Send();
        HeroAttributeReq();
    }

    /// <summary>Puts new things into the bag. A piece that the player has already comes with the count 0, and isn't changed.</summary>
    private static void PutIntoBag(IEnumerable<Pb.BagItem> items, IEnumerable<Pb.BagEquip> weapons, IEnumerable<Pb.BagEquip> garments)
    {
        foreach (var item in items) BagMgr.Instance.UpdateItem(item.Id, item.Count);
        foreach (var weapon in weapons.Where(piece => piece.Count > 0)) BagMgr.Instance.UpdateWeapon(new BagWeapon(weapon));
        foreach (var garment in garments.Where(piece => piece.Count > 0)) BagMgr.Instance.UpdateEquip(new BagEquip(garment));
    }
}
