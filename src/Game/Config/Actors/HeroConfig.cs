namespace KeepTheLamp;

/// <summary>The heroes of the story mode, and their values at each level.</summary>
public sealed class HeroConfig : TableReader<HeroConfig>
{
    public HeroInfo[] hero = [];
    public HeroUpgrade[] HeroUpgrade = [];
    public HeroAttrConf[] HeroAttr = [];

    public void Initialize(string json) => Read("Hero", json);

    public HeroInfo GetHeroInfoByIndex(int index) => hero[index];

    public HeroUpgrade GetHeroUpgradeByLevel(int level) => HeroUpgrade[level - 1];

    public HeroAttrConf GetHeroAttrByLv(int level) => HeroAttr[level - 1];
}

public sealed class HeroInfo
{
    public int ID;
    public string hero { get => Phrases.Say(field); set; } = "";
    public int Min_level;
    public int Max_level;
}

public sealed class HeroUpgrade
{
    [Unread] public short HeroLevel;
    /// <summary>Experience from this level to the next.</summary>
    public int UpgradeExp;
    [Unread] public short MaxLevel;
    [Unread] public int ExpEfficiency;
}

public sealed class HeroAttrConf
{
    [Unread] public int Level;
    public int ATK;
    public int DEF;
    public int HP;
    /// <summary>The speed of attacking, and that of moving.</summary>
    public int A_SPD;
    public float M_SPD;
    /// <summary>The chance of a critical hit.</summary>
    public float CHC;
    /// <summary>What a critical hit multiplies the attack with.</summary>
    public float CHD;
    /// <summary>The chance to hit.</summary>
    public int DEX;
    /// <summary>The chance to dodge.</summary>
    public int AGI;
}
