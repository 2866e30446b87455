namespace KeepTheLamp;

/// <summary>The effects of things that the hero of the story mode can eat or apply.</summary>
public static class StoryFood
{
    private const int Attack = 6, Defence = 7, Heal = 11, MendGun = 12, MendWeapon = 13;
    private const float BoostSeconds = 300;

    public static bool Heals(ItemInfo item) => item is { temType: ItemType.Food, effect: [{ type: Heal }, ..] };

    /// <summary>A sentence for the player; empty for things that can't be eaten or applied in a fight.</summary>
    public static string WhatItDoes(ItemInfo item)
    {
        if (item is not { temType: ItemType.Food, effect: [var effect, ..] }) return "";

        var percent = Utile.RoundToInt(effect.value * 100);
        return effect.type switch
        {
            Attack => string.Format(QuillBoxFacade.I18N.GetText("BagUI_RaisesAttack"), effect.value, BoostSeconds / 60),
            Defence => string.Format(QuillBoxFacade.I18N.GetText("BagUI_RaisesArmour"), effect.value, BoostSeconds / 60),
            Heal => string.Format(QuillBoxFacade.I18N.GetText("BagUI_Heals"), percent),
            MendGun => string.Format(QuillBoxFacade.I18N.GetText("BagUI_MendsGun"), percent),
            MendWeapon => string.Format(QuillBoxFacade.I18N.GetText("BagUI_MendsWeapon"), percent),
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
                Boost(item.ID, effect.type == Attack ? UpAtrributeData.Attack : UpAtrributeData.Defence, (int)effect.value);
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

    /// <summary>Eaten again, the same food only works for longer. Else a few bites would make the hero invulnerable.</summary>
    private static void Boost(int food, int tag, int value)
    {
        if (HeroMgr.Instance.Boosts.FirstOrDefault(boost => boost.food == food) is { } running)
        {
            running.leftTime = BoostSeconds;
            return;
        }
        var boost = new UpAtrributeData(tag, value, BoostSeconds) { food = food };
        HeroMgr.Instance.AddAttributeList(boost);
        Current.Hero.Add(boost, 1);
    }
}
