namespace KeepTheLamp;

/// <summary>The power suit: whether the hero wears it, its power and ammunition, and how they are refilled with time.</summary>
public sealed partial class IronmanMgr : SingletonComponent<IronmanMgr>
{
    private const float CheckSeconds = 30f;

    /// <summary>Whether the last change of clothes was made by the player, and not by loading a game.</summary>
    public bool isPlayerOper;

    private float sinceLastCheck;

    /// <summary>Whether the hero wears the suit. In the story mode he never does.</summary>
    public bool isWearIronSuit { get => field && !GlobalConfig.IsStoryMode; set; }

    /// <summary>The row of the worn suit; -1 for none.</summary>
    public int GetCurIronIndex() => isWearIronSuit ? Current.Run.playerCharacterType : -1;

    public MKInfo? GetCurMKInfo() => isWearIronSuit ? GameValueConfig.Instance.GetMKInfo(GetCurIronIndex()) : null;

    public bool CheckCanPlayIronAtt() => isWearIronSuit && VoManger.instance.ironManVo.GetPower(GetCurIronIndex()) > 0;

    /// <summary>By which share the suit makes the hero faster.</summary>
    public float GetSpeedUpValue() => GetCurMKInfo()?.SPEED * 0.01f ?? 0f;

    /// <summary>To be called after each change of clothes.</summary>
    public void RefreshWearState()
    {
        var worn = Current.Player.equipmentList;
        var wasWorn = isWearIronSuit;
        // The two halves of the suit are called after the lighthouse that it looks like.
        isWearIronSuit = worn[PlayerVo.HatSlot]?.metaID == ItemIds.LighthouseTop
            && worn[PlayerVo.ClothesSlot]?.metaID == ItemIds.LighthouseBottom;

        if (isPlayerOper && isWearIronSuit && !wasWorn) SoundManger.instance.PlayIronManSound();
        if (isPlayerOper && wasWorn && !isWearIronSuit) SoundManger.instance.CloseIronManSound();
        isPlayerOper = false;
        RefreshPower();
    }

    /// <summary>Refills power and ammunition by a share for each hour that has passed.</summary>
    public void RefreshPower()
    {
        if (!isWearIronSuit) return;

        for (var hero = 0; hero < IronManVo.Heroes; hero++)
        {
            if (GameValueConfig.Instance.GetMKInfo(hero) is not { } suit) continue;

            Refill(VoManger.instance.ironManVo.GetPowerVoByCharactor(hero)!, suit.power, suit.supply);
            Refill(VoManger.instance.ironManVo.GetBulletVoByCharactor(hero)!, suit.store, suit.supply_2);
        }
    }

    protected override void OnFrame()
    {
        sinceLastCheck += Time.Delta;
        if (sinceLastCheck <= CheckSeconds) return;

        sinceLastCheck = 0f;
        RefreshPower();
    }

    private static void Refill(IronPowerVo store, int most, TimeValue[] supply)
    {
        var now = Tools.Instance.GetTimeStamp(inSeconds: true);
        if (store.LastTimeSupply == 0 || now < store.LastTimeSupply)
        {
            // A new suit is full. If the clock was put back, the hours are counted from now.
            if (store.LastTimeSupply == 0) store.AddPower(most, most);
            store.LastTimeSupply = now;
            return;
        }

        var hours = (now - store.LastTimeSupply) / GameDateTime.HOUS_SECOND;
        if (hours == 0) return;

        store.AddPower((int)Math.Min(hours * (int)(most * supply[0].value * 0.01f), most), most);
        // The rest of an hour counts for the next time.
        store.LastTimeSupply += hours * GameDateTime.HOUS_SECOND;
    }
}
