using System.Globalization;

namespace KeepTheLamp;

/// <summary>
/// Takes the player straight home, for a higher price than the walk. A player who is too weak for it can pay with diamonds.
/// </summary>
public static class QuickWayHome
{
    private const float UsualFactor = 1.5f;

    /// <summary>The health that has to be left after the walk.</summary>
    private const int TooWeak = 5;

    // Rows of the table "GameValue"
    private const int FactorInBattle = 26;
    private const int DiamondsForTenHunger = 27;
    private const int DiamondsForTenEnergy = 28;

    public static void Offer()
    {
        var map = Current.Map;
        if (map.SafeHouse is not { } home) return;

        var factor = GameVariable.isBattleState ? Value(FactorInBattle) : UsualFactor;
        var steps = Math.Max(0, BigMapPathFindEngine.Between(home.Tile, map.player.Tile).Steps);
        var cost = Tools.Instance.GetPlayerMoveCost(factor, steps);
        var (blood, hunger, energy) = (cost[0], cost[1], cost[2]);
        if (blood >= Current.Vitals.currentBlood - TooWeak) ShowConfirmDiamondGoHome(GetDiamondCost(hunger, energy));
        else
        {
            var question = Say(GameVariable.isBattleState ? "Tip_17" : "Tip_15", factor, WorkPriceView.Hours(WalkPrice.For(steps).Seconds));
            Ask(question, () => QuikeGoHoume(factor, steps), diamonds: 0, [blood, hunger, PlayerProperty.EnergyCost(energy)]);
        }
    }

    /// <summary>The price of the food and stamina that the hero lacks for the way.</summary>
    private static int GetDiamondCost(int hunger, int energy) => Utile.RoundToInt(
        Value(DiamondsForTenHunger) * Math.Max(hunger - Current.Vitals.currentHungry, 0) / 10
        + Value(DiamondsForTenEnergy) * Math.Max(energy - Current.Vitals.currentEnergy, 0) / 10);

    private static void ShowConfirmDiamondGoHome(int price) => Ask(Say("Tip_18", price), () =>
    {
        if (Current.Account.diamond < price) TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("Error_04"));
        else ServerDataMgr.Instance.PayDiamonds(ServerDataMgr.ForTheWayHome, price, Arrive);
    }, price);

    /// <summary>Takes the hero home, for the price of the walk times a factor.</summary>
    private static void QuikeGoHoume(float upPercent, int step)
    {
        var isTooWeak = Tools.Instance.PlayerMoveToNextTile(upPercent, step);
        if (!isTooWeak) Arrive();
    }

    // The player may have died before the server's answer came.
    private static void Arrive()
    {
        if (Current.Vitals.currentBlood > 0) Tools.Instance.EnterSafeHouse();
    }

    private static void Ask(string question, Action agree, int diamonds, int[]? bodyCost = null)
    {
        var tip = new NewTipData();
        tip.SetContent(question);
        tip.SetLeftBtn(QuillBoxFacade.I18N.GetText("Button_OK"), agree);
        tip.SetRightBtn(QuillBoxFacade.I18N.GetText("Button_Cancel"), null);
        if (bodyCost != null) tip.SetShowItem(NewTipData.BodyCost);

        var screen = UIMgr.Instance.Open<NewTipUI>();
        screen.GenerateTip(tip);
        if (bodyCost != null) screen.SetItem2Param(bodyCost);
        screen.SetDiamondCost(diamonds);
    }

    private static string Say(string key, params object[] values) =>
        string.Format(CultureInfo.InvariantCulture, QuillBoxFacade.I18N.GetText(key), values);

    private static float Value(int row) => GameValueConfig.Instance.GetGameValueByID(row)?.value ?? 0;
}
