namespace KeepTheLamp;

// The quick way home: paid at once, in hunger and energy, and in blood where the stomach is empty.
public sealed partial class Tools
{
    /// <param name="upPercent">How many times as much as walking it costs.</param>
    /// <param name="step">The way in tiles of the map.</param>
    /// <returns>Blood, hunger and energy.</returns>
    public int[] GetPlayerMoveCost(float upPercent, int step)
    {
        var rates = MetaDifficultyConfig.instance.CurDiffInfo;
        var hunger = ForAllTiles(rates.Actor_Hunger_map * GlobalConfig.BIG_MAP_MOVE_EACH_TILE_HUNGRY_COST * upPercent);
        var energy = ForAllTiles(rates.Actor_Stamina_map * GlobalConfig.BIG_MAP_MOVE_EACH_TILE_ENERGY_COST * upPercent);
        var missing = hunger - Current.Vitals.currentHungry;
        return [missing > 0 ? ForAllTiles(MathF.Ceiling((float)missing / step) * rates.Actor_HP_map) : 0, hunger, energy];

        int ForAllTiles(float each) => (int)MathF.Ceiling(step * each);
    }

    /// <returns>True if the player is too weak for it. Then nothing is paid.</returns>
    public bool PlayerMoveToNextTile(float upPercent, int step)
    {
        var cost = GetPlayerMoveCost(upPercent, step);
        var (blood, hunger, energy) = (cost[0], cost[1], cost[2]);
        var vitals = Current.Vitals;
        if (blood > 0)
        {
            if (vitals.currentBlood <= blood)
            {
                TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("Hud_TooWeakForHome"));
                return true;
            }
            vitals.SubBlood(blood);
        }
        vitals.SubEnergy(energy);
        vitals.SubHungry(Math.Max(0, hunger));
        Current.Run.date.AddSecond((int)(step * GlobalConfig.BIG_MAP_MOVE_EACH_TILE_HOUR_COST * GameDateTime.HOUS_SECOND));
        return false;
    }
}
