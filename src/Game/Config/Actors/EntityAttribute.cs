namespace KeepTheLamp;

/// <summary>The values that all actors of the story mode and of the defence nights have: health, attack, speed, ranges.</summary>
public class EntityAttribute
{
    public int ID;
    public int ATK;
    public int DEF;
    public int HP;

    /// <summary>The name of its template.</summary>
    public string model = "";

    /// <summary>Chase, view and attack range; 0 keeps the actor's own.</summary>
    public float C_range;
    public float V_range;
    public float A_range;

    /// <summary>The factors for attack and health of the zombies that this one calls. The first also counts for special attacks.</summary>
    public float zombies_skill;
    public float hp_skill;

    /// <summary>The attack, or 0 once the hero is down.</summary>
    public int Attck => Current.Hero.isDead ? 0 : ATK;

    /// <summary>A copy with other health and attack, since the row itself belongs to the table.</summary>
    public EntityAttribute WithStrength(int hp, int atk)
    {
        var copy = (EntityAttribute)MemberwiseClone();
        (copy.HP, copy.ATK) = (hp, atk);
        return copy;
    }
}
