/*
 * Checks how buildings, streets and the sky look and how many chests a building holds, by reading
 * sprites and positions from the finished scene. Rooms and LookOf turn each room into a string, so
 * that rooms can be compared with each other or across a restart. Several tests first make sure
 * that there is something to compare, because an empty list would pass unnoticed.
 */
namespace KeepTheLamp.Tests.Scene;

public sealed class SceneryTests : LoggedInTest
{
    private static BuildingVo Building => Current.Building!;

    [TestCase("Grocery_1")]
    [TestCase("Apartment_1")]
    [TestCase("WaterTower")]
    [TestCase("Hotel_3")]
    public void Small_or_large_a_building_holds_about_as_many_chests_as_the_loot_is_made_for(string kind)
    {
        game.NewRun();
        // The query is lazy and Average runs through it once, so each seed is built once.
        var counts = Enumerable.Range(1, 4).Select(seed =>
        {
            game.EnterBuilding(kind, seed);
            var chests = SceneObject.FindAll<SceneChestBox>().Count;
            Assert.That(Building.allPassiveCreateStuffList.OfType<ChestVo>().Count(), Is.EqualTo(chests), "A dropped chest was recorded");
            return chests;
        });

        // The average counts, not the single building: 5, 9, 12 and 10 chests give 9 and pass,
        // although one building has fewer than 7.
        Assert.That(counts.Average(), Is.InRange(7, 20));
    }

    [Test]
    public void Rooms_look_the_same_after_a_restart()
    {
        game.NewRun().EnterBuilding("Apartment_1");
        // ConvertAll makes the strings at once. They and the coordinates outlive the restart,
        // while the rooms and the building object do not serve afterwards.
        var (before, x, y) = (Rooms().ConvertAll(LookOf), Building.x, Building.y);

        game.CloseAndContinue();
        game.Enter(Current.Map.allBuildingVoList.Single(building => (building.x, building.y) == (x, y)));

        // The order in which the rooms are found doesn't matter here.
        Assert.That(Rooms().ConvertAll(LookOf), Is.EquivalentTo(before));
    }

    [Test]
    public void No_two_flats_of_a_house_are_twins()
    {
        game.NewRun().EnterBuilding("Apartment_2");

        var flats = Rooms().FindAll(room => room.SceneObject.Name.Contains("Flat"));
        // At least two flats must share a name, or their looking different would prove nothing.
        Assert.That(flats.Select(flat => flat.SceneObject.Name), Is.Not.Unique);
        Assert.That(flats.Select(LookOf), Is.Unique);
    }

    [Test]
    public void No_window_shows_the_sky_below_the_ground()
    {
        const string twoBasementsUnderOneFloor = "R_6_3_2";
        game.NewRun();
        MetaSceneGenerate.instance.GetBuildingInfoByID("Apartment_1").buildingTemplateList.ToList()
            .ForEach(layout => layout.key = twoBasementsUnderOneFloor);
        game.EnterBuilding("Apartment_1");

        // Sprites without an image give null here, and the comparison with true drops them.
        var windows = SceneObject.FindAll<Sprite>().Where(sprite => sprite.image?.Name.Contains("window") == true);
        Assert.That(windows.Select(window => window.Transform.Position.Y), Is.Not.Empty.And.All.GreaterThan(SceneMgr.Instance.StartPos.Y));
    }

    [Test]
    public void The_next_ambush_is_in_another_street()
    {
        game.NewRun();
        // Builds the street at 8, 9 and 10 o'clock of the same day and describes each by the names
        // of its sprites in order.
        var streets = Enumerable.Range(8, 3).Select(hour =>
        {
            var street = game.OnDay(2, hour).EnterStreet().Find("SceneRoot/Street");
            return string.Join(' ', street.GetComponentsBelow<Sprite>().Select(sprite => sprite.image!.Name));
        });

        Assert.That(streets.ToList(), Is.Unique);
    }

    [Test]
    public void A_pharmacy_shows_its_own_sign()
    {
        game.NewRun().EnterBuilding("Pharmacy_2");

        var signs = SceneObject.FindAll<Sprite>().Select(sprite => sprite.image).Where(image => image?.Name == "sign");
        // Loading the expected picture by its full path tells it from a common picture that is
        // also called "sign".
        Assert.That(signs.Distinct(), Is.EqualTo(new[] { Resources.Load<Picture>("Img/Building/Pharmacy/sign") }));
    }

    [Test]
    public void Every_picture_of_a_kind_of_building_stands_in_for_a_common_one()
    {
        var pictures = Resources.PathsOf(typeof(Picture)).Select(path => path.Split('/')).ToList();
        // Common pictures lie directly in one of three folders, those of a kind one level deeper
        // in a folder named after it. The kind is the part of the ID before the first underscore,
        // so Pharmacy_2 looks in Pharmacy.
        var common = pictures.Where(path => path is ["Img", "Prop" or "Room" or "Outside", _]).Select(path => path[2]).ToHashSet();
        var kinds = MetaSceneGenerate.instance.buildingList.Select(kind => kind.ID.Split('_')[0]).ToHashSet();

        var own = pictures.FindAll(path => path is ["Img", "Building", _, _]);
        Assert.That(own, Is.Not.Empty);
        // A picture is listed as wrong if its folder belongs to no kind or if no common picture
        // has its name, since it would then replace nothing.
        Assert.That(own.Where(path => !kinds.Contains(path[2]) || !common.Contains(path[3])), Is.Empty);
    }

    [Test]
    public void When_night_falls_the_moon_takes_the_place_of_the_sun()
    {
        game.NewRun().OnDay(2, 12).EnterEmptyRoom();
        var (sun, moon) = (game.Find<Sprite>("Sky/Sun"), game.Find<Sprite>("Sky/Moon"));
        Assert.That((sun.color.A, moon.color.A), Is.EqualTo((1, 0)));

        game.OnDay(2, 22).Step(4);

        Assert.That((sun.color.A, moon.color.A), Is.EqualTo((0, 1)));
    }

    [Test]
    public void The_sky_keeps_up_with_a_camera_that_hurries_after_the_lift()
    {
        game.NewRun().EnterBuilding("Hotel_3");
        var (sky, camera) = (game.Find("Backdrop/Sky").Transform, Camera.Main!.Transform);
        // Lets the camera come to rest before its distance to the sky is measured.
        game.Step(1);
        var (apart, low) = (sky.Position - camera.Position, camera.Position.Y);

        SceneObject.FindAll<SceneLift>()[0].MoveToPortal(Tools.Instance.GetPlayer()!.SceneObject, 6);
        // Short enough to catch the camera on its way: it has risen by more than 1, and the sky
        // must already have moved with it.
        game.Step(0.1f);

        Assert.That(camera.Position.Y, Is.GreaterThan(low + 1));
        Assert.That((sky.Position - camera.Position - apart).Length(), Is.LessThan(0.01f));
    }

    private static List<RoomDressing> Rooms() => SceneObject.FindAll<RoomDressing>();

    /// <summary>
    /// Positions are taken relative to the room and rounded to whole units, so two flats in
    /// different places can be twins. Heights are left out, and a difference in height alone goes
    /// unnoticed.
    /// </summary>
    private static string LookOf(RoomDressing room) => string.Join(' ',
        from part in new[] { "Wall", "Scenery" }
        from sprite in room.SceneObject.Find(part)!.GetComponentsBelow<Sprite>()
        select $"{sprite.image!.Name}:{sprite.Transform.Position.X - room.Transform.Position.X:0}");
}
