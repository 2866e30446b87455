namespace KeepTheLamp;

/// <summary>The saved state of the rewards for adverts: those on offer, and those already given. Times are in seconds since 1970.</summary>
public sealed class AdVo : IJsonSerializable
{
    /// <summary>The length of the saved list, which has room for one offer more than there are.</summary>
    private const int Offers = 12;

    /// <summary>The offers of the safe house that were taken or have run out.</summary>
    public List<bool> SaveHouseBtnAdShow = [.. new bool[Offers]];

    /// <summary>The present offer.</summary>
    public int btnAdId;

    /// <summary>How many more seconds it lasts.</summary>
    public int showTime;

    /// <summary>Whether a weapon in the hero's hand has broken in this run.</summary>
    public bool userWeaponBreak;

    public List<AdButtonCounterVo> buttonCounter = [];

    /// <summary>The next airdrop of the chain, from 0 on.</summary>
    public int everyStartIndex;

    /// <summary>From when on the next airdrop can be taken.</summary>
    public long nextUnlockTime;

    /// <summary>How often the chain of airdrops has begun anew.</summary>
    public int airdropRoundCount;

    /// <summary>When the last airdrop was taken, or the chain began anew.</summary>
    public long lastAirdropTime;

    /// <summary>When the server last refused an airdrop.</summary>
    public long serverRejectTime;

    public bool ShowAllAd() => SaveHouseBtnAdShow.TrueForAll(isShown => isShown);

    public void FinishSaveHouseAd(int index)
    {
        SaveHouseBtnAdShow[index - 1] = true;
        btnAdId = 0;
        showTime = 0;
    }

    /// <summary>Resets the offers for a new run. The airdrops go on.</summary>
    public void ResetData()
    {
        SaveHouseBtnAdShow = [.. new bool[Offers]];
        btnAdId = 0;
        showTime = 0;
        userWeaponBreak = false;
        serverRejectTime = 0;
        buttonCounter = [];
    }

    public void Fields(JsonFields json)
    {
        RunFields(json);
        json.Field("key_every_start_index", ref everyStartIndex);
        json.Field("key_every_unlock_time", ref nextUnlockTime);
        json.Field("b", ref airdropRoundCount);
        json.Field("key_every_last_airdrop_time", ref lastAirdropTime);
    }

    /// <summary>All but the chain of airdrops.</summary>
    internal void RunFields(JsonFields json)
    {
        if (json.IsReading) SaveHouseBtnAdShow.Clear();
        json.Flags("KEY_SAVE_HOUSE_BTN_AD", SaveHouseBtnAdShow);
        while (SaveHouseBtnAdShow.Count < Offers) SaveHouseBtnAdShow.Add(false);

        json.Field("key_ad_button_id", ref btnAdId);
        json.Field("key_ad_button_show_time", ref showTime);
        json.Field("key_use_weapon_break", ref userWeaponBreak);
        json.Records("key_ad_button_count", buttonCounter);
        json.Field("a", ref serverRejectTime);
    }
}
