namespace KeepTheLamp.Tests.Content;

/// <summary>Holds what the map says about a building against what its chests hold.</summary>
public sealed class BuildingCardTests : LoggedInTest
{
    private const int Visits = 4;

    /// <summary>How often a visitor who opens every chest has to come upon a thing: one visit in three.</summary>
    private const float OftenEnough = 1 / 3f;

    [Test]
    public void A_card_names_only_what_is_often_found_there()
    {
        game.NewRun();
        var faults = new Faults();
        // The airport has no chests. Its card names the reward for lighting the city.
        foreach (var building in MetaSceneGenerate.instance.buildingList.Where(building => building is { dropItemList: not [], ID: not "Airport" }))
        {
            var lists = ChestsOf(building.ID).ConvertAll(chest => $"{building.ID}_{chest}");
            foreach (var item in building.dropItemList)
            {
                var finds = lists.Sum(list => ChanceOf(item, list)) / Visits;
                faults.Need($"Tables/SceneGenerateConfig.json buildingList {building.ID}.dropItemList {item}",
                    finds >= OftenEnough, $"is found only {finds:0.00} times a visit");
            }
        }
        faults.AssertNone();
    }

    /// <summary>The kinds of all chests that several visitors find, each in a building made anew.</summary>
    private List<SceneChestBox.CHEST_TYPE> ChestsOf(string building) =>
    [
        .. Enumerable.Range(1, Visits).SelectMany(seed =>
        {
            game.EnterBuilding(building, seed);
            return SceneObject.FindAll<SceneChestBox>().ConvertAll(chest => chest.chestType);
        }),
    ];

    private static float ChanceOf(string item, string list) => MetaItemDropConfig.instance.dropList.Single(drop => drop.key == list).dropInfo
        .GroupBy(row => row.batch)
        .Sum(rows => (float)rows.Where(row => row.itemID == item).Sum(row => row.weight) / rows.Sum(row => row.weight));
}
