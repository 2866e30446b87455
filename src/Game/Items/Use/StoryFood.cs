namespace KeepTheLamp;

/// <summary>What eating or applying a thing does for the hero of the story mode.</summary>
public static class StoryFood
{
    private const int Attack = 6, Defence = 7, Heal = 11, MendGun = 12, MendWeapon = 13;
    private const int HealthChanged = 1, WearChanged = 2;
    private const float BoostSeconds = 300;

    public static void Apply(ItemInfo item)
    {
        if (item is not { temType: ItemType.Food, effect: [var effect, ..] }) return;

        var hero = HeroMgr.Instance.HeroDataInfo;
        switch (effect.type)
        {
            case Attack or Defence:
                var raises = effect.type == Attack ? UpAtrributeData.Attack : UpAtrributeData.Defence;
                var boost = new UpAtrributeData(raises, (int)effect.value, BoostSeconds);
                HeroMgr.Instance.AddAttributeList(boost);
                hero.Add(boost, 1);
                break;
            case Heal:
                hero.Hp += Utile.RoundToInt(hero.maxHp * effect.value);
                DelegateMgr.Instance.upHeroAtrributesNotify?.Invoke(HealthChanged);
                break;
            case MendGun or MendWeapon:
                if (HeroMgr.Instance.WeaponInHand is { } weapon)
                    weapon.LeftUseTime += Utile.RoundToInt(weapon.lastring * effect.value);
                DelegateMgr.Instance.upHeroAtrributesNotify?.Invoke(WearChanged);
                break;
        }
    }
}
