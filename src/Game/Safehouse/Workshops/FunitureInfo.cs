/*
 * Fills the card of one piece of furniture when it becomes active, and again on onWorkShopUpRet.
 * RefreshView chooses by funitureType: bed, food and tool are workshops with levels, while the old
 * man's corner depends on the stage of the house.
 */
namespace KeepTheLamp;

/// <summary>The card of a workshop on the house screen: its name, its use, and whether it can be improved.</summary>
public sealed class FunitureInfo : Component
{
    public enum FunitureType { BED, FOOD, TOOL, SCIENCE }

    /// <summary>The stage of the house at which the old man moves in, who rebuilds weapons. His corner is the type SCIENCE.</summary>
    private const int OldMansHouse = 4;

    public FunitureType funitureType;
    public Text typeTxt;
    public Text nameTxt;
    public Text stateTxt;
    public Nook look;

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.onWorkShopUpRet, RefreshView);
        RefreshView();
    }

    private static string Say(string key) => LanguageConfig.Instance.GetUIStr(key);

    private void RefreshView()
    {
        if (!GlobalConfig.IsSurvival) return;

        // Cleared first, because the old man's corner writes no state, nor does a built workshop
        // below its top level that can't be improved now.
        stateTxt.text = "";
        switch (funitureType)
        {
            case FunitureType.BED: ShowWorkshop("SafeInfoUI04", MetaWorkshopConfig.WORKSHOP_TYPE_BED); break;
            case FunitureType.FOOD: ShowWorkshop("SafeInfoUI05", MetaWorkshopConfig.WORKSHOP_TYPE_FOOD); break;
            case FunitureType.TOOL: ShowWorkshop("SafeInfoUI06", MetaWorkshopConfig.WORKSHOP_TYPE_TOOL); break;
            case FunitureType.SCIENCE: ShowOldMansCorner(); break;
        }
    }

    private void ShowWorkshop(string purpose, string type)
    {
        var (server, workshops) = (PrestigeItemMgr.Instance, MetaWorkshopConfig.instance);
        var level = server.GetServerWorkShopLv(type);
        typeTxt.text = Say(purpose);
        // The picture follows the level in the current run, the texts follow the server's level.
        // With server level 2 and run level 0 the workshop keeps the name of level 2 but is shown
        // broken.
        look.Show(WorkshopDialogBasic.PictureOf(type, Current.Run.GetWorkshopLevelByType(type)));
        // Level 0 has no name of its own here, so the name of level 1 is used.
        nameTxt.text = Say(workshops.GetWorkshopLevelInfo(type, Math.Max(1, level))!.name);
        stateTxt.color = level == 0 ? Palette.Harm : Palette.Better;
        if (level == 0) stateTxt.text = Say("SafeInfoUI08");
        else if (level >= workshops.GetWorkshopMaxLevel(type)) stateTxt.text = "Max";
        else if (server.CheckWorkShopCanUpgrade(type)) stateTxt.text = "Lv↑";
    }

    private void ShowOldMansCorner()
    {
        // Without safe info this compares null with 4, which is false, so he counts as not moved
        // in.
        var hasMovedIn = DFGameMgr.Instance.GetCurrentSafeInfo()?.house >= OldMansHouse;
        typeTxt.text = Say("SafeInfoUI07");
        look.thing.color = hasMovedIn ? Color.White : Palette.DarkText;
        nameTxt.text = hasMovedIn
            ? Say("WorkShopName13")
            : string.Format(Say("SafeInfoUI09"), DefendConfig.Instance.GetSafeZoneInfoByModLv(OldMansHouse)!.level);
    }
}
