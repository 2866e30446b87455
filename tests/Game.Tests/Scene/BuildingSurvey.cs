/*
 * FindFaults is the way in: it creates a survey of the running scene, lets the checks add their
 * findings to one shared list and returns that list, which is empty if they found nothing.
 * OpenEverything has to come last, because it opens the doors and moves the hero, while the checks
 * before it rely on closed outer doors and on the hero's place on the ground floor. Floor 0 is the
 * ground floor and basements have negative numbers; heights follow from the origin and the room
 * height.
 */
namespace KeepTheLamp.Tests.Scene;

/// <summary>Looks through the building of the running scene for things that can't be reached or stand in a wrong place.</summary>
public sealed class BuildingSurvey
{
    /// <summary>The hero's hand, as seen from the feet. Things near it can be used.</summary>
    private static readonly Vector2 hand = new(0, 1.1f);

    private readonly int solid = Layers.Mask(GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK);
    /// <summary>
    /// Like the origin and the lifts, read once on creation, so a survey is valid only for the
    /// scene in which it was made.
    /// </summary>
    private readonly BuildingVo building = Current.Building!;
    private readonly Vector2 origin = SceneMgr.Instance.StartPos;
    private readonly List<SceneLift> lifts = SceneObject.FindAll<SceneLift>();
    private readonly List<string> faults = [];

    /// <summary>The kinds of buildings that lie on the map and consist of rooms.</summary>
    public static IEnumerable<string> Kinds =>
        MetaSceneGenerate.instance.buildingList.Select(row => row.ID).Except(["Street", "Airport", "Tutorial", "SafeHouse"]);

    /// <summary>
    /// The second argument is a count, so tileYNum includes the basements: 2 basements and 6 floors
    /// in all give -2 to 3.
    /// </summary>
    private IEnumerable<int> Floors => Enumerable.Range(-building.tileBasementNum, building.tileYNum);

    /// <summary>Names everything that is wrong in the building. All its doors are open afterwards.</summary>
    public static List<string> FindFaults(LoggedInGame game)
    {
        var survey = new BuildingSurvey();
        survey.CheckRooms();
        survey.CheckThings();
        survey.CheckTheDead();
        survey.OpenEverything(game);
        return survey.faults;
    }

    private static string NameOf(Component thing) => $"{thing.SceneObject.Parent?.Name}/{thing.SceneObject.Name}";

    /// <summary>
    /// The 0.2 lets a thing that has sunk slightly below its floor line still belong to that floor.
    /// Rounding goes down and not towards zero, so a place half a room below the ground gives -1
    /// and not 0.
    /// </summary>
    private int FloorOf(Vector2 place) => (int)MathF.Floor((place.Y - origin.Y + 0.2f) / GlobalConfig.SCENE_ROOM_HEIGHT);

    private Vector2 FloorLine(float x, int floor) => new(x, origin.Y + floor * GlobalConfig.SCENE_ROOM_HEIGHT);

    private void CheckRooms()
    {
        // Each room has a black cover, and its bounds stand for the room.
        var rooms = SceneObject.FindAll<SceneBlackCover>().ConvertAll(cover => cover.GetComponent<Collider>()!.Bounds);
        foreach (var floor in Floors)
        {
            for (var x = 0; x < building.tileXNum; x++)
            {
                var middle = origin + SceneGenDTO.PlaceOf(x, floor) + new Vector2(3.5f, 2);
                // None means a gap between rooms, two or more an overlap.
                if (rooms.Count(room => room.Contains(middle)) is not 1 and var count)
                    faults.Add($"{count} rooms at tile {x} of floor {floor}");
                // The ray goes down 2.2 from a point 2 above the tile's place, so a floor may lie
                // up to 0.2 too low.
                if (Between(middle, middle - new Vector2(0, 2.2f)).Count == 0)
                    faults.Add($"Nothing to stand on at tile {x} of floor {floor}");
            }
            foreach (var side in new[] { -1, 1 })
            {
                // Starts one unit inside the end, at hand height, and reaches one unit beyond it.
                var inside = FloorLine(side < 0 ? origin.X + 1 : SceneMgr.Instance.EndPos.X - 1, floor) + hand;
                var end = Between(inside, inside + new Vector2(2 * side, 0)).Select(hit => hit.Part.Tag);
                // Exactly one hit is allowed, a door on the ground floor and a wall elsewhere. No
                // hit, a second one or the wrong kind is a fault.
                if (!end.SequenceEqual([floor == 0 ? GlobalConfig.TAG_DOOR : GlobalConfig.TAG_WALL]))
                    faults.Add($"Floor {floor} has a wrong end");
            }
        }
    }

    private void CheckThings()
    {
        var things = SceneObject.FindAll<IInteractiveable>().Cast<Component>()
            .Where(thing => thing is not (SceneDoorStuff or ActorBTObjectHolderBasic)).ToList();
        foreach (var thing in things)
        {
            var (shape, floor) = (thing.GetComponent<Collider>()!.Bounds, FloorOf(thing.Transform.Position));
            // Where the hero's hand is when he stands right in front of the thing. It must lie
            // inside the thing's own collider and in no other's, or the wrong thing might be used.
            var before = FloorLine(thing.Transform.Position.X, floor) + hand;
            if (!shape.Contains(before)) faults.Add($"{NameOf(thing)} is out of the hero's reach");
            if (IsInWall(shape)) faults.Add($"{NameOf(thing)} stands in a wall or a door");
            foreach (var other in things.Where(other => other != thing && other.GetComponent<Collider>()!.Bounds.Contains(before)))
                faults.Add($"{NameOf(thing)} is hidden by {NameOf(other)}");

            // The way starts at the hero on the ground floor and at the lift on other floors.
            // Without a lift there, the floor counts as cut off.
            Component? from = floor == 0 ? Tools.Instance.GetPlayer() : lifts.Find(lift => lift.CurrentFloor == floor);
            // Doors on the way don't count, since they can be opened; anything else solid does.
            if (from == null
                || Between(before with { X = from.Transform.Position.X }, before).Exists(hit => hit.Part.Tag != GlobalConfig.TAG_DOOR))
                faults.Add($"No way leads to {NameOf(thing)} on floor {floor}");
        }
        if (!things.OfType<SceneExitSign>().Any()) faults.Add("There is no exit");
        foreach (var same in things.OfType<ScenePassiveCreateStuffBasic>().GroupBy(thing => thing.UID).Where(same => same.Count() > 1))
            faults.Add($"{NameOf(same.First())} shares its ID");
    }

    private void CheckTheDead()
    {
        foreach (var zombie in SceneObject.FindAll<ZombieObjectHolder>())
        {
            var (place, floor) = (zombie.Transform.Position, FloorOf(zombie.Transform.Position));
            if (IsInWall(zombie.GetComponent<Collider>()!.Bounds)) faults.Add($"{zombie.metaID} stands in a wall or a door");
            // Together with the margin in FloorOf, feet may be up to 0.2 below or above the line.
            if (!Floors.Contains(floor) || place.Y - FloorLine(0, floor).Y > 0.2f) faults.Add($"{zombie.metaID} doesn't stand on a floor");
        }
    }

    private void OpenEverything(LoggedInGame game)
    {
        var hero = Tools.Instance.GetPlayer()!.SceneObject;
        foreach (var door in SceneObject.FindAll<SceneDoorStuff>()) door.Interactive(hero);
        foreach (var floor in Floors.Where(floor => floor != 0))
        {
            // Only lifts on the ground floor are used, so each floor must be reachable from there
            // directly. The step afterwards lets the scene react to the hero's arrival before the
            // dark rooms are counted.
            foreach (var lift in lifts.Where(lift => lift.CurrentFloor == 0)) lift.MoveToPortal(hero, floor);
            if (FloorOf(hero.Transform.Position) != floor) faults.Add($"The lift doesn't go to floor {floor}");
            game.Step();
        }
        var dark = building.allPassiveCreateStuffList.OfType<BlackCoverVo>().Count(cover => !cover.isHide);
        if (dark > 0) faults.Add($"{dark} rooms stay dark");
    }

    private bool IsInWall(Area shape)
    {
        var found = new List<Collider>();
        Physics.FindIn(shape, solid, found);
        // The layer also holds blocks with other tags, which are passed over here.
        return found.Exists(block => block.SceneObject.Tag is GlobalConfig.TAG_DOOR or GlobalConfig.TAG_WALL);
    }

    private List<RayHit> Between(Vector2 from, Vector2 to)
    {
        var hits = new List<RayHit>();
        // Two equal points have no direction, and normalizing their difference would divide by
        // zero. They give an empty list, so nothing is in the way.
        if (from != to) Physics.CastRay(from, Vector2.Normalize(to - from), Vector2.Distance(from, to), solid, hits);
        return hits;
    }
}
