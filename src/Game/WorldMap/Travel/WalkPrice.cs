namespace KeepTheLamp;

/// <summary>The price of a walk on the map. The dialogs show it, and the player pays it tile by tile.</summary>
/// <param name="Blood">The health for the tiles that he walks without any food left.</param>
public readonly record struct WalkPrice(int Steps, int Hunger, int Energy, int Blood)
{
    public float Hours => Steps * GlobalConfig.BIG_MAP_MOVE_EACH_TILE_HOUR_COST;

    public int Seconds => (int)(Hours * GameDateTime.HOUS_SECOND);

    private static (int Hunger, int Energy) OneTile
    {
        get
        {
            var cost = Tools.Instance.GetPlayerMoveCost(upPercent: 1, step: 1);
            return (cost[1], cost[2]);
        }
    }

    public static WalkPrice For(int steps)
    {
        var (hunger, energy) = OneTile;
        var blood = 0;
        for (var step = 0; step < steps; step++)
        {
            var food = Math.Max(0, Current.Vitals.currentHungry - step * hunger);
            if (food < hunger) blood += BloodForStarving(food);
        }
        return new WalkPrice(steps, steps * hunger, steps * PlayerProperty.EnergyCost(energy), blood);
    }

    public static void PayForOneTile()
    {
        var price = For(1);
        // The full price, since SubEnergy itself takes off the discount of a pass.
        Current.Vitals.SubEnergy(OneTile.Energy);
        Current.Vitals.SubHungry(price.Hunger);
        if (price.Blood > 0) Current.Vitals.SubBlood(price.Blood);
        Current.Run.date.AddSecond(price.Seconds);
    }

    /// <summary>The health that missing food costs. The difficulty doesn't change it.</summary>
    private static int BloodForStarving(int food)
    {
        var rate = (decimal)MetaDifficultyConfig.instance.CurDiffInfo.Actor_HP_map;
        return (int)Math.Abs(Math.Ceiling((GlobalConfig.BIG_MAP_MOVE_EACH_TILE_HUNGRY_COST - food) * rate));
    }
}
