namespace KeepTheLamp;

/// <summary>The shop's pages: goods for prestige, supplies, blueprints and diamonds.</summary>
public enum ShopItemType { Prestige, BuJi, TuZhi, Diamond }
