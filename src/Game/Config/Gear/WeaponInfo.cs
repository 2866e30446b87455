namespace KeepTheLamp;

public sealed class WeaponInfo
{
    public short ID;
    public string name { get => Phrases.Say(field); set; } = "";
    public string icon = "";
    /// <summary>Its object template at each stage of glowing. If one is missing, that of the stage before is used.</summary>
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
    /// <summary>How much each star and each strengthening add to the attack.</summary>
    public float G_star;
    public float G_up;
    /// <summary>How many blows longer it lasts with each star.</summary>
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

    /// <summary>The text on its card: first what its family does, then its description.</summary>
    public string dec
    {
        get
        {
            var family = WeaponConfig.Instance.GetEffectInfoById(Effect)?.dec ?? "";
            return $"{family}\n{ownDec}".Trim();
        }
    }
}
