namespace KeepTheLamp;

/// <summary>The screens for which the story's home can show a red dot.</summary>
public enum RedTipType { Bag =
    1, HeroInfo, Activity, StrengHome, StrengEquip, StrengWeapon, StarUpHome, StarUpEquip, StarUpWeapon, OldActivity }
