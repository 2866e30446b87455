namespace KeepTheLamp.Tests.Config.Buildings;

public sealed class BuildingTests
{
    [TestCase("R_5_3", 5, 3, 0, TestName = "Five tiles wide, three floors")]
    [TestCase("R_7_1_2", 7, 1, 2, TestName = "Two cellars below one floor")]
    [TestCase("R_5_3_x", 5, 3, 0, TestName = "Cellars that are no number count as none")]
    [TestCase("R_5", -1, -1, 0, TestName = "Without floors there is no size")]
    [TestCase("R_x_3", -1, -1, 0, TestName = "Nor without a width")]
    public void Size(string key, int width, int floors, int cellars)
    {
        if (width < 0) LogWatch.Expect("Can't get building size");
        new MetaSceneGenerateBuildingTemplateInfo { key = key }.GetRandomTypeBuildingSize(out var xNum, out var yNum, out var baseMent);
        Assert.That((xNum, yNum, baseMent), Is.EqualTo((width, floors, cellars)));
    }

    [Test]
    public void A_room_of_a_fixed_building_names_its_style_and_size()
    {
        var room = new MetaBuildingTemplateRoomInfo { key = "Office_4" };
        room.AnyliseKey();
        Assert.That((room.styleID, room.size), Is.EqualTo(("Office", 4)));

        Assert.That(new MetaBuildingTemplateRoomInfo { key = "Office" }.AnyliseKey, Throws.TypeOf<FormatException>());
    }

    [Test]
    public void An_unknown_building_is_the_first_one()
    {
        using var log = new HeardLog();
        var buildings = new MetaSceneGenerate();
        buildings.Initialize("""{"buildingList": [{"ID": "Flats"}, {"ID": "Shop"}], "roomList": []}""");

        Assert.That(buildings.GetBuildingInfoByID("Castle").ID, Is.EqualTo("Flats"));
        Assert.That(log.Errors, Is.EqualTo(new[] { "Can't get building info with ID: Castle" }));
    }
}
