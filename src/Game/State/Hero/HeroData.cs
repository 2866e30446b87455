using Pb;

namespace KeepTheLamp;

/// <summary>The values of the story mode's hero. The server keeps them, so nothing of this is saved on this machine.</summary>
public sealed partial class HeroData
{
    private readonly Balance gold = new();
    private readonly Balance prestige = new();
    private int hp;

    public short configId;
    public int attack;
    public int defend;
    public int maxHp;
    public float critRate;
    public float critHurt;

    /// <summary>The chance to hit.</summary>
    public float hitRate;

    /// <summary>The chance to dodge. No fight uses it.</summary>
    public float duck;

    /// <summary>The share of each blow that the clothes take.</summary>
    public float ERA;
    public int level = 1;
    public int energe;
    public int fightPower;
    public int exp;
    public int vip;
    public int buyEnergyCount;
    public int buyCoinCount;

    /// <summary>The present step of the guide.</summary>
    public int newHand;

    // isFisrtPay is the ActivityState of the present for the first purchase. "Old" stands for the survival game.
    public int isFisrtPay;
    public int totalPay;
    public int isFisrtPayOld;
    public int totalPayOld;
    public string playerName = "";
    public int changeNameTimes;
    public bool isDead;

    public string uuid => Current.Account.playerID;

    public int diamond => Current.Account.diamond;

    /// <summary>Gold, which only the story mode has.</summary>
    public int coin { get => gold.Amount; set => gold.Amount = value; }

    /// <summary>Prestige, which the survival game pays with.</summary>
    public int prestigeCoin { get => prestige.Amount; set => prestige.Amount = value; }

    public int Attack => isDead ? 0 : attack;

    /// <summary>The attack that he will have in a fight, with his best weapon in hand. At home his hands are empty.</summary>
    public int ArmedAttack => attack + EquipMgr.Instance.attack;

    /// <summary>The damage of a critical hit.</summary>
    public int CritAttack => (int)MathF.Floor(Attack * critHurt);

    public int Hp
    {
        get => hp;
        set
        {
            hp = Math.Clamp(value, 0, maxHp);
            QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE);
        }
    }

    private HeroInfo heroInfo => HeroConfig.Instance.GetHeroInfoByIndex(configId);

    public void InitServerData(ServerLoginResponse data)
    {
        level = data.Level;
        energe = data.Energy;
        fightPower = data.FightPower;
        exp = data.Exp;
        vip = data.Vip;
        coin = data.Coin;
        (buyEnergyCount, buyCoinCount) = (data.BuyCount, data.BuyCoinCount);
        newHand = data.NewHand;
        (isFisrtPay, totalPay) = (data.IsFirstPay, data.TotalPay);
        (isFisrtPayOld, totalPayOld) = (data.IsFirstPayOld, data.TotalPayOld);
        prestigeCoin = data.Prestige;
        (playerName, changeNameTimes) = (data.PlayerName, data.ChangeName);
        Recover();
        CombatMgr.Instance.ShowProgress(data.CurMapIndex);
    }

    public void InitServerData(HeroAttributeResponse data)
    {
        level = data.Level;
        energe = data.Energy;
        fightPower = data.FightPower;
        exp = data.Exp;
        vip = data.Vip;
        coin = data.Coin;
        totalPay = data.TotalPay;
        Recover();
    }

    /// <summary>Adds a payment to both sums, since the server sends them only at the login.</summary>
    public void CountPayment(int price) => (totalPay, totalPayOld) = (totalPay + price, totalPayOld + price);

    public int CheckLevel(int level) => Math.Clamp(level, heroInfo.Min_level, heroInfo.Max_level);

    /// <summary>Works out all values from the hero's level, his weapons and clothes, and what he has eaten.</summary>
    public void CalculateValue()
    {
        level = CheckLevel(level);
        var row = HeroConfig.Instance.GetHeroAttrByLv(level);
        attack = row.ATK;
        defend = row.DEF;
        maxHp = row.HP;
        ERA = 0;
        critRate = row.CHC;
        critHurt = row.CHD;
        hitRate = row.DEX;
        duck = row.AGI;

        AddWeapon();
        foreach (var equip in HeroMgr.Instance.GetEquipList().Values) AddEquip(equip);
        foreach (var boost in HeroMgr.Instance.Boosts) Add(boost, 1);
        if (!SceneMgr.Instance.IsCombateScene()) Hp = maxHp;
    }

    /// <param name="times">1 adds the bonus, -1 takes it back.</param>
    public void Add(UpAtrributeData boost, int times)
    {
        if (boost.tag == UpAtrributeData.Attack) attack += boost.value * times;
        if (boost.tag == UpAtrributeData.Defence) defend += boost.value * times;
    }

    public void UpdateEquip()
    {
        CalculateValue();
        DelegateMgr.Instance.heroAttributesChange.Send();
    }

    /// <summary>Makes the hero alive again, with full health.</summary>
    public void ResetData()
    {
        Hp = maxHp;
        isDead = false;
    }

    /// <param name="name">"Hp", "Att", "Def", "AttSpeed", "MoveSpeed" or "CritRate".</param>
    public float GetAttValueByLevel(int heroLevel, string? name)
    {
        var row = HeroConfig.Instance.GetHeroAttrByLv(CheckLevel(heroLevel));
        return name switch
        {
            "Hp" => row.HP,
            "Att" => row.ATK,
            "Def" => row.DEF,
            "AttSpeed" => row.A_SPD,
            "MoveSpeed" => row.M_SPD,
            "CritRate" => critRate,
            _ => 0,
        };
    }

    private void AddWeapon() => attack += HeroMgr.Instance.WeaponInHand?.attack ?? 0;

    private void AddEquip(BagEquip worn)
    {
        if (BagMgr.Instance.GetEquipInfoById(worn.id) is not { config: { } row } equip) return;

        maxHp += equip.hp;
        defend += equip.def;
        attack += equip.attack;
        ERA += equip.ERA;
        critHurt += row.CHD;
        critRate += row.CHC;
    }

    private void Recover()
    {
        CalculateValue();
        ResetData();
    }
}
