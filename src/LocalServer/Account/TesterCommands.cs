using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>Gives testers money and things when they ask for them. The settings have to allow it.</summary>
internal sealed class TesterCommands : Topic
{
    [Answers(GameConst.RpgGMCommond)]
    private RpgGMCommondResponse Obey(RpgGMCommond request)
    {
        if (!Settings.Current.HasTesterCommands) throw new Refusal(ServerError.NotForSale);

        var amount = Math.Max(0, request.Value);
        var answer = new RpgGMCommondResponse { Oper = request.Oper };
        switch ((GMOper)request.Oper)
        {
            case GMOper.Diamonds: answer.Value = Give(MoneyKind.Diamonds, amount); break;
            case GMOper.Prestige: answer.Value = Give(MoneyKind.Prestige, amount); break;
            case GMOper.Coins: answer.Value = Give(MoneyKind.Coins, amount); break;
            case GMOper.Energy:
                The<Energy>().Add(amount);
                answer.Value = The<Energy>().Left;
                break;
            case GMOper.PayLittle or GMOper.PayMore or GMOper.PayMost:
                The<Payments>().total += amount;
                answer.Value = amount;
                break;
            case GMOper.FirstTicket: The<Tickets>().Sell(AdventureVIPMgr.ZCardOffer); break;
            case GMOper.SecondTicket: The<Tickets>().Sell(AdventureVIPMgr.WCardOffer); break;
            case GMOper.RenewDailyBags: The<SurvivalGifts>().bagDays.Clear(); break;
            default: throw new Refusal(ServerError.NotForSale);
        }
        return answer;
    }

    [Answers(GameConst.AddBagRequest)]
    private AddBagResponse FillBag(AddBagRequest request)
    {
        var items = request.ItemList.Concat(request.ChipList).ToList();
        var isUnknown = items.Exists(item => item.Count < 1 || ItemConfig.Instance.GetItemInfoById(item.Id) == null)
            || request.WeaponList.Any(weapon => WeaponConfig.Instance.GetWeaponInfoById(weapon.Id) == null)
            || request.EquipList.Any(garment => EquipConfig.Instance.GetEquipmentInfoById(garment.Id) == null);
        if (!Settings.Current.HasTesterCommands || isUnknown) throw new Refusal(ServerError.NotForSale);

        var bag = The<StoryBag>();
        foreach (var item in items) bag.Add(item.Id, item.Count);
        foreach (var weapon in request.WeaponList) bag.weapons.TryAdd(weapon.Id, new Piece());
        foreach (var garment in request.EquipList) bag.clothes.TryAdd(garment.Id, new Piece());
        return new AddBagResponse();
    }

    private int Give(MoneyKind kind, int amount)
    {
        The<Purse>().Add(kind, amount);
        return The<Purse>()[kind];
    }
}
