namespace KeepTheLamp.Tests;

/// <summary>Brings a game to places where the controls of the HUD can be tested.</summary>
internal static class HudPlay
{
    /// <summary>Enters a building without zombies.</summary>
    public static LoggedInGame EnterWithHud(this LoggedInGame game)
    {
        game.Enter(Current.Map.allBuildingVoList.First(building => building.metaBuildingType == "Apartment_1"));
        game.RemoveZombies();
        game.Step(0.3f);
        return game;
    }

    /// <summary>Takes all zombies out of the scene. They don't count as killed.</summary>
    public static void RemoveZombies(this LoggedInGame _)
    {
        foreach (var zombie in SceneObject.FindAll<ZombieObjectHolder>()) zombie.SceneObject.Destroy();
    }

    /// <summary>Gives the hero a worn weapon in the hand, a gun in the second slot and food in the first food slot.</summary>
    public static LoggedInGame Equipped(this LoggedInGame game)
    {
        game.Carrying(Goods.Knife).Carrying(Goods.SewingMachine).Carrying(Goods.PistolRounds, 7).Carrying(Goods.Bread, 3);
        var player = Current.Player;
        (player.weaponList[0], player.weaponList[1], player.useableItemList[0]) =
            (InBag(Goods.Knife), InBag(Goods.SewingMachine), InBag(Goods.Bread));
        player.weaponList[0]!.durability /= 2;
        player.selectWeaponIndex = 0;
        return game;

        ItemVo InBag(string item) => player.bagList.First(one => one.metaID == item);
    }

    public static void WaitUntilAtHome(this LoggedInGame game)
    {
        var before = game.Find("SurvivalHud");
        game.WaitUntil(() => before == null && Tools.Instance.CheckIsSafeHouseScene(), "Home");
        game.WaitForServer().Step(0.2f);
    }

    public static LoggedInGame Die(this LoggedInGame game)
    {
        Current.Vitals.currentBlood = 0;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CALL_TO_HANDLE_PLAYER_DIED);
        game.Step(0.5f);
        return game;
    }
}
