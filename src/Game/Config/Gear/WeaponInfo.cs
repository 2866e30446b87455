namespace KeepTheLamp;

public sealed class WeaponInfo
{
    public short ID;
    public string name { get => Phrases.Say(field); set; } = "";
    public string icon = "";
    /// <summary>Its template at each stage of glowing; a missing one falls back to the stage before.</summary>
    public string[] prefabPath = [];
    /// <summary>Its family.</summary>
    public short Effect;
    public short Type;
    /// <summary>1: struck with, above 1: shot with.</summary>
    public short actionType;
    /// <summary>Its quality.</summary>
    public short level;
    public int ATK;
    /// <summary>How far it reaches.</summary>
    public short ST;
    /// <summary>Seconds between two blows.</summary>
    public short A_SPD;
    [Unread] public float DEX;
    /// <summary>How many blows it lasts.</summary>
    public short END;
    [Unread] public float E_DPS;
    /// <summary>What a star and a strengthening add to the attack.</summary>
    public float G_star;
    public float G_up;
    /// <summary>How much longer a star makes it last.</summary>
    public float G_END;
    /// <summary>The last star and strengthening that still add something.</summary>
    public short M_star;
    public short M_intensify;
    public string BulletIconPrefab = "";
    public string ShellPrefab = "";
    public string[] BulletPrefab = [];
    public string[] SparkPrefab = [];
    public string[] HitFxPrefab = [];
    /// <summary>The part that it is made from.</summary>
    public short makeId;
    public string ownDec { get => Phrases.Say(field); set; } = "";

    /// <summary>What its family does, then its own line.</summary>
    public string dec
    {
        get
        {
            var family = WeaponConfig.Instance.GetEffectInfoById(Effect)?.dec ?? "";
            return $"{family}\n{ownDec}".Trim();
        }
    }
}
