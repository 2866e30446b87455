/*
 * Builds the place for the fight: 300 furnished rooms on 15 floors, with zombies and cannons added
 * on request. Build must come first, as it lays the floors and puts a bait on each floor of the
 * fight. AddZombie and AddCannons then spread theirs over the same three floors, because all three
 * go through FloorOf.
 */
namespace KeepTheLamp.Bench;

/// <summary>A large furnished building. The fight is in the rooms around (0, 0); a camera sees little of the rest.</summary>
internal static class Arena
{
    private const int Floors = 15, RoomsEach = 20, PropsEach = 10;
    private const int FloorsInFight = 3, RoomsInFight = 4, KindsOfZombies = 22;

    private static readonly Vector2 roomSize = new(7f, 4.73f);

    public static void Build()
    {
        for (var i = 0; i < FloorsInFight; i++) Bait.Make(FloorOf(i));
        var (walls, props) = (Pictures("Img/Room/wall_"), Pictures("Img/Prop/"));
        for (var i = 0; i < Floors * RoomsEach; i++)
        {
            var room = new SceneObject("Room") { Layer = Layers.Number(GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK) };
            // The integer divisions centre the grid: room 0 is at (-10, -7) rooms, and room 150,
            // with 150 % 20 = 10 and 150 / 20 = 7, is exactly at (0, 0).
            room.Transform.Position = new Vector2(i % RoomsEach - RoomsEach / 2, i / RoomsEach - Floors / 2) * roomSize;
            var floor = room.AddComponent<BoxCollider>();
            (floor.size, floor.offset) = (roomSize with { Y = 0.3f }, new Vector2(roomSize.X / 2, -0.25f));

            var wall = walls[i % walls.Length];
            Put(wall, room, wall.Pivot * roomSize - new Vector2(0, 0.5f), order: 0);
            for (var k = 0; k < PropsEach; k++)
                Put(props[(i * PropsEach + k) % props.Length], room, new Vector2(k * roomSize.X / PropsEach, 0), order: 1);
        }
    }

    /// <param name="number">Decides its looks and its floor.</param>
    public static SceneObject AddZombie(int number) =>
        MetaPrefabPath.instance.GetTemplate($"Z{number % KindsOfZombies + 1:000}")!
            .Copy(localPosition: new Vector2(Dice.Range(-0.5f, 0.5f) * RoomsInFight * roomSize.X, FloorOf(number)));

    /// <summary>As many cannons as the largest house has, of all kinds.</summary>
    public static List<SafeHouseWeaponPlatform> AddCannons()
    {
        var table = DefendConfig.Instance;
        var cannons = table.weaponPlatform.Select(place =>
            new Pb.BatteryInfo { Id = place.ID, Lv = 1, Weaponid = table.ammunition[(place.ID - 1) % table.ammunition.Length].ID })
                .ToList();
        // The platforms find their cannon by index, so each gets the Id of an entry in this data,
        // which is in place before the first platform is made.
        DFServerDataMgr.Instance.SetAllCannonData(new() { Info = { cannons } });
        return cannons.ConvertAll(cannon =>
        {
            // Cannons stand 2.5 apart and take the floors in turn: Id 1 is at x = -8.5 on the
            // middle floor, Id 2 at -6 on the upper one.
            var platform = Resources.Load<ObjectTemplate>("Prefab/Rooms/HouseWeapon/Platform")!
                .Copy(localPosition: new Vector2(2.5f * cannon.Id - 11, FloorOf(cannon.Id))).GetComponent<SafeHouseWeaponPlatform>()!;
            platform.index = cannon.Id;
            return platform;
        });
    }

    /// <summary>
    /// Numbers go round the floors below, at and above 0. For 5 it is 5 % 3 - 1 = 1, so y = 4.73.
    /// </summary>
    private static float FloorOf(int number) => (number % FloorsInFight - FloorsInFight / 2) * roomSize.Y;

    /// <summary>
    /// Sorted, so that a room gets the same pictures whatever order the folder lists its files in.
    /// The extension is cut off, as pictures are loaded by their path without it.
    /// </summary>
    private static Picture[] Pictures(string start) => [.. Resources.Folder.Files
        .Where(file => file.StartsWith(start, StringComparison.OrdinalIgnoreCase) && file.EndsWith(".svg", StringComparison.Ordinal))
        .Order()
        .Select(file => Resources.Load<Picture>(Path.ChangeExtension(file, null)!)!)];

    private static void Put(Picture picture, SceneObject room, Vector2 place, int order)
    {
        var sprite = new SceneObject(picture.Name, room).AddComponent<Sprite>();
        (sprite.image, sprite.sortingLayer, sprite.order) = (picture, SortingLayer.Wall, order);
        sprite.Transform.LocalPosition = place;
    }
}
