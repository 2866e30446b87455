namespace KeepTheLamp;

/// <summary>Whether the hero says that his bag is full. At home he doesn't.</summary>
public sealed class ActorTipsMaxWeightCheckLogic : ActorTipsCheckLogicBasic
{
    protected override bool IsCanShow()
    {
        var (map, player) = (Current.Map, Current.Player);
        return !map.IsInSafeHouse && player.property.maxWeight - player.GetBagItemTotalWeight() < 1;
    }
}
