namespace KeepTheLamp;

/// <summary>Nothing more fits into the bag. At home that is no trouble.</summary>
public sealed class ActorTipsMaxWeightCheckLogic : ActorTipsCheckLogicBasic
{
    protected override bool IsCanShow()
    {
        var (map, player) = (Current.Map, Current.Player);
        return !map.IsInSafeHouse && player.property.maxWeight - player.GetBagItemTotalWeight() < 1;
    }
}
