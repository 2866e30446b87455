namespace KeepTheLamp;

/// <summary>What eating or applying a thing does for the hero of the story mode.</summary>
public static class StoryFood
{
    private const int Attack = 6, Defence = 7, Heal = 11, MendGun = 12, MendWeapon = 13;
    private const float BoostSeconds = 300;

    /// <summary>In plain words; empty for anything that isn't eaten or applied in a fight.</summary>
    public static string WhatItDoes(ItemInfo item)
    {
        if (item is not { temType: ItemType.Food, effect: [var effect, ..] }) return "";

        var percent = Utile.RoundToInt(effect.value * 100);
        return effect.type switch
        {
            Attack => string.Format(Phrases.Say("攻击 +{0}，持续{1}分钟。"), effect.value, BoostSeconds / 60),
            Defence => string.Format(Phrases.Say("防御 +{0}，持续{1}分钟。"), effect.value, BoostSeconds / 60),
            Heal => string.Format(Phrases.Say("恢复{0}%的生命。"), percent),
            MendGun => string.Format(Phrases.Say("手里的枪恢复{0}%的耐久。"), percent),
            MendWeapon => string.Format(Phrases.Say("手里的武器恢复{0}%的耐久。"), percent),
            _ => "",
        };
    }

    public static void Apply(ItemInfo item)
    {
        if (item is not { temType: ItemType.Food, effect: [var effect, ..] }) return;

        var hero = Current.Hero;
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
                DelegateMgr.Instance.upHeroAtrributesNotify.Send(DelegateMgr.HealthChanged);
                break;
            case MendGun or MendWeapon:
                if (HeroMgr.Instance.WeaponInHand is { } weapon)
                    weapon.LeftUseTime += Utile.RoundToInt(weapon.lastring * effect.value);
                DelegateMgr.Instance.upHeroAtrributesNotify.Send(DelegateMgr.WearChanged);
                break;
        }
    }
}
