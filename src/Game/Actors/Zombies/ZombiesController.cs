namespace KeepTheLamp;

/// <summary>On one of the dead that a boss of the story mode has thrown. It is as strong as a share of him.</summary>
public sealed class ZombiesController : Component
{
    private const string Monkey = "Z018";
    private const int MonkeyRow = 159;

    public void ResetEntityAtt(EntityAttribute entityAtt)
    {
        var holder = GetComponent<ZombieObjectHolder>();
        if (holder == null) return;

        var row = SceneObject.Name.Contains(Monkey) ? CharacterConfig.Instance.GetZombiesInfoById(MonkeyRow) : holder.entityInfo;
        holder.entityInfo = row!.WithStrength(
            hp: Utile.RoundToInt(entityAtt.HP * entityAtt.hp_skill), atk: Utile.RoundToInt(entityAtt.ATK * entityAtt.zombies_skill));
    }
}
