namespace KeepTheLamp;

/// <summary>On one of the dead that a boss of the story mode has thrown or called. It is as strong as a share of him.</summary>
public sealed class ZombiesController : Component
{
    private const string Monkey = "Z018";
    private const int MonkeyRow = 159;

    public void ResetEntityAtt(EntityAttribute entityAtt)
    {
        var holder = GetComponent<ZombieObjectHolder>();
        if (holder == null) return;

        // Those that were called have no row either, and borrow the monkey's.
        var hasOwnRow = holder.entityInfo != null && !SceneObject.Name.Contains(Monkey);
        var row = hasOwnRow ? holder.entityInfo : CharacterConfig.Instance.GetZombiesInfoById(MonkeyRow);
        holder.entityInfo = row!.WithStrength(
            hp: Utile.RoundToInt(entityAtt.HP * entityAtt.hp_skill), atk: Utile.RoundToInt(entityAtt.ATK * entityAtt.zombies_skill));
    }
}
