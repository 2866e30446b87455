namespace KeepTheLamp;

/// <summary>After the tutorial, a card that names the next thing to do during the first days of the first city.</summary>
public sealed class FirstDaysHint : Component
{
    private const int Days = 3;

    /// <summary>The level of the house that ends the first days. From then on there are defence nights, and Auntie Gong explains.</summary>
    private const int LargeHouse = 3;

    private const int LowBar = 90;
    private const int MinutesOfNightfall = 20;

    /// <summary>How long a hint is shown where there are zombies.</summary>
    private const float SecondsAmongTheDead = 7;

    /// <summary>How long a hint is shown on the map, where it covers names. It comes back after each walk and each window.</summary>
    private const float SecondsOnTheMap = 10;

    private const string Flats = "Apartment_1";

    private static readonly string[] workshops =
        [MetaWorkshopConfig.WORKSHOP_TYPE_BED, MetaWorkshopConfig.WORKSHOP_TYPE_TOOL, MetaWorkshopConfig.WORKSHOP_TYPE_FOOD];

    public SceneObject card;
    public Text label;

    /// <summary>Set on the map only, where no hint is shown during a walk.</summary>
    public BigMapLogicManger? map;

    private double arrivedAt, busyAt;
    private Situation? seen;

    /// <summary>
    /// Whether the first days are over. In the street and at the airport, hints are shown in the whole first city, since the first ambush
    /// often comes later, and the airport comes last.
    /// </summary>
    private static bool IsOutgrown =>
        RoundMgr.Instance.GetCurRoundID() > 1
        || (Current.Run.date.day >= Days && PrestigeItemMgr.Instance.HouseLevel >= LargeHouse
            && Scenes.Current is not (GlobalConfig.SCENE_STREET or GlobalConfig.SCENE_AIRPORT));

    /// <summary>The building to which the first hints send the player: the nearest flats, where there is material for a bed.</summary>
    public static BuildingVo? Errand => IsOutgrown || Current.Run.bedWorkshopLevel > 0
        || FixWorkshopDialog.PriceOf(MetaWorkshopConfig.WORKSHOP_TYPE_BED).CanBePaid
            ? null
            : Current.Map.allBuildingVoList.Where(building => building.metaBuildingType == Flats && building.discoveredRate < 100)
                .MinBy(building => BigMapPathFindEngine.Between(Current.Map.player.Tile, building.Tile).Steps);

    private static bool HasNightJustFallen =>
        Current.Run.date is { hour: > 0, min: < MinutesOfNightfall } date
        && GameDateTime.IsDarkAt(date.hour) && !GameDateTime.IsDarkAt(date.hour - 1);

    private bool IsBusy => Time.Scale == 0 || BossBanner.IsShown || QBDialogManger.Instance.GetOpenUICount() > 0 || (map != null && !map.IsWaiting);

    protected override void OnStart() => arrivedAt = busyAt = Time.Now;

    protected override void OnFrame()
    {
        if (IsBusy) busyAt = Time.Now;
        var now = new Situation(
            IsSilent: (IsOutgrown && !GameVariable.FinishGame) || IsBusy || (map != null && Time.Now > busyAt + SecondsOnTheMap),
            HasJustCome: Time.Now < arrivedAt + SecondsAmongTheDead,
            IsTimeForAim: Time.Now < arrivedAt + 2 * SecondsAmongTheDead && !AutoAttackBtn.WasEverPressed,
            IsHungry: Current.Vitals.currentHungry < LowBar,
            IsTired: Current.Vitals.currentEnergy < LowBar,
            IsDark: GameDateTime.IsDarkAt(Current.Run.date.hour),
            IsNightfall: HasNightJustFallen,
            IsLastFight: VoManger.instance.blackBoard.isDuringFinalFight,
            WorkshopLevels: Current.Run.bedWorkshopLevel + Current.Run.toolWorkshopLevel + Current.Run.foodWorkshopLevel);
        if (now == seen) return;

        seen = now;
        var hint = now.IsSilent || !GlobalConfig.IsSurvival ? "" : HintFor(now);
        card.SetActive(hint != "");
        if (hint != label.text) HudMotion.Pop(card.Transform);
        label.text = hint;
    }

    private static string HintFor(Situation now) => Scenes.Current switch
    {
        GlobalConfig.SCENE_TUTORIAL => "",
        GlobalConfig.SCENE_AIRPORT => now.IsLastFight ? "" : Say("Airport"),
        _ when GameVariable.FinishGame => Say("Won"),
        GlobalConfig.SCENE_STREET => now.HasJustCome ? Say("Street") : Aim(now),
        _ when now.IsHungry && Current.Player.bagList.Exists(StillsHunger) => Say("Eat"),
        GlobalConfig.SCENE_MAP => Chore(now, "Map"),
        _ when Current.Map.IsInSafeHouse => Chore(now, "Home"),
        _ when now.IsNightfall => Say("Nightfall"),
        _ when Current.Run.date.day >= Days => "",
        _ => now.HasJustCome && Current.Run.date.day == 0 ? Say("Search") : Aim(now),
    };

    private static string Aim(Situation now) => now.IsTimeForAim ? Say("Aim") : "";

    /// <param name="place">Part of the text key: the same task has another text at home and on the map.</param>
    private static string Chore(Situation now, string place)
    {
        var broken = Array.FindAll(workshops, type => Current.Run.GetWorkshopLevelByType(type) == 0);
        if (Array.Find(broken, type => FixWorkshopDialog.PriceOf(type).CanBePaid) is { } affordable)
            return string.Format(Say(place + "Repair"), NameOf(affordable));

        var hasBed = Current.Run.bedWorkshopLevel > 0;
        if (now.IsTired) return Say(hasBed ? place + "Sleep" : "NoBed");
        if (now.IsDark && hasBed && !Current.Player.HasBuff(GlobalConfig.BUFF_ID_NO_SLEEP)) return Say(place + "Night");
        if (!hasBed) return Say(place + "Gather");
        if (broken is not [var next, ..]) return HouseChore(place);
        return FixWorkshopDialog.PriceOf(next).FirstMissing is { } missing
            ? string.Format(Say(place + "Missing"), NameOf(next), NameOf(missing.metaID))
            : "";
    }

    private static string HouseChore(string place)
    {
        var level = PrestigeItemMgr.Instance.HouseLevel;
        // With all parts, the airport is the aim.
        if (level >= LargeHouse || GameLogicUtils.IsCanEnterFinalScene()) return "";

        var missing = HousePrice.FirstMissing(DefendConfig.Instance.GetSafeZoneInfo(level + 1)!);
        return missing == null ? Say(place + "Build") : string.Format(Say(place + "Grow"), NameOf(missing.id));
    }

    private static string NameOf(string id) => QuillBoxFacade.I18N.NameOf(id);

    private static bool StillsHunger(ItemVo item) =>
        item.meta != null && item.meta.effect.Any(effect => effect is { type: ITEM_EFFECT_TYPE.FOOD, value: > 0 });

    private static string Say(string hint) => QuillBoxFacade.I18N.GetText("FirstDays_" + hint);

    /// <summary>The values on which the hint depends. It is worked out anew only when one of them has changed.</summary>
    private readonly record struct Situation(
        bool IsSilent, bool HasJustCome, bool IsTimeForAim, bool IsHungry, bool IsTired, bool IsDark, bool IsNightfall, bool IsLastFight,
        int WorkshopLevels);
}
