namespace KeepTheLamp;

/// <summary>The commands of the testers' panel, in its order.</summary>
public sealed class GMConfig : TableReader<GMConfig>
{
    public GMInfo[] GM = [];

    public void Initialize(string json) => Read("GMConfig", json);

    public GMInfo? GetGmInfoById(int id) => Array.Find(GM, command => command.ID == id);
}

public enum GMType
{
    AddItem = 1, ChangeTime, FillRoleState, SetBagLimit, AddCurrency, ForceOpenDF, AddAllWeapon, ForceReformLv,
    ClearBag, ChangeDfPass, Activity, HouseUpgrade, ExitDefendGame, ChangeRole, OpenUI, CheckProtocol,
    EnqueueGiftPack, NextBoss, AddMissionItem, FakeBuyGiftPack, AirportWin,
}

public sealed class GMInfo
{
    public short ID;
    public GMType type;
    public string name = "";
    public string defaultDesc { get => Phrases.Say(field); set; } = "";
    public string param = "";
}
