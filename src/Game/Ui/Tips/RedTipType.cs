namespace KeepTheLamp;

/// <summary>What a red dot can be about.</summary>
public enum RedTipType { Bag =
    1, HeroInfo, Activity, StrengHome, StrengEquip, StrengWeapon, StarUpHome, StarUpEquip, StarUpWeapon, OldActivity }
