using Pb;

namespace KeepTheLamp;

/// <summary>The hero of the story mode. What he has and has learned is known to the server, and nothing of it is saved here.</summary>
public sealed partial class HeroData
{
    public short configId;
    public int attack;
    public int defend;
    public int hp;
    public int maxHp;
    public float critRate;
    public float critHurt;
    public float hitRate;
    public float duck;

    /// <summary>The share of every blow that his clothes take.</summary>
    public float ERA;
    public int level = 1;
    public int energe;
    public int fightPower;
    public int exp;
    public int vip;
    public int coin;
    public int buyEnergyCount;
    public int buyCoinCount;
    public int newHand;
    public int isFisrtPay;
    public int totalPay;
    public int isFisrtPayOld;
    public int totalPayOld;

    /// <summary>Favours, which the survival game pays with.</summary>
    public int prestigeCoin;
    public string playerName = "";
    public int changeNameTimes;
    public bool isDead;

    public string uuid => VoManger.instance.appVo.playerID;

    public int diamond => VoManger.instance.appVo.diamond;

    private HeroInfo heroInfo => HeroConfig.Instance.GetHeroInfoByIndex(configId);

    public void InitServerData(ServerLoginResponse data)
    {
        (level, energe, fightPower, exp, vip, coin) = (data.Level, data.Energy, data.FightPower, data.Exp, data.Vip, data.Coin);
        (buyEnergyCount, buyCoinCount) = (data.BuyCount, data.BuyCoinCount);
        newHand = data.NewHand;
        (isFisrtPay, totalPay) = (data.IsFirstPay, data.TotalPay);
        (isFisrtPayOld, totalPayOld) = (data.IsFirstPayOld, data.TotalPayOld);
        prestigeCoin = data.Prestige;
        (playerName, changeNameTimes) = (data.PlayerName, data.ChangeName);
        Recover();
    }

    public void InitServerData(HeroAttributeResponse data)
    {
        (level, energe, fightPower, exp, vip, coin) = (data.Level, data.Energy, data.FightPower, data.Exp, data.Vip, data.Coin);
        totalPay = data.TotalPay;
        Recover();
    }

    public int CheckLevel(int level) => Math.Clamp(level, heroInfo.Min_level, heroInfo.Max_level);

    /// <summary>What his level makes of him.</summary>
    public void CalculateValue()
    {
        level = CheckLevel(level);
        var row = HeroConfig.Instance.GetHeroAttrByLv(level);
        (attack, defend, maxHp, ERA) = (row.ATK, row.DEF, row.HP, 0);
        (critRate, critHurt, hitRate, duck) = (row.CHC, row.CHD, row.DEX, row.AGI);
    }

    /// <summary>Alive, and with all his health.</summary>
    public void ResetData()
    {
        hp = maxHp;
        isDead = false;
    }

    private void Recover()
    {
        CalculateValue();
        ResetData();
    }
}
