namespace KeepTheLamp;

/// <summary>For zombies that a boss of the story mode has thrown or called. Gives them a share of the boss's strength.</summary>
public sealed class ZombiesController : Component
{
    private const string Monkey = "Z018";
    private const int MonkeyRow = 159;

    public void ResetEntityAtt(EntityAttribute summoner)
    {
        var holder = GetComponent<ZombieObjectHolder>();
        if (holder == null) return;

        // Called zombies have no row of their own, and use that of the monkey.
        var hasOwnRow = holder.entityInfo != null && !SceneObject.Name.Contains(Monkey);
        var row = hasOwnRow ? holder.entityInfo : CharacterConfig.Instance.GetZombiesInfoById(MonkeyRow);
        holder.entityInfo = row!.WithStrength(
            hp: Utile.RoundToInt(summoner.HP * summoner.hp_skill), atk: Utile.RoundToInt(summoner.ATK * summoner.zombies_skill));
    }
}
