namespace KeepTheLamp.Tests.Playthrough;

/// <summary>What the bot can see of the game. This class only reads.</summary>
public static class Sight
{
    private static readonly string[] windowLayers = ["DialogRoot/NormalUI", "DialogRoot/HintBoxUI"];

    public static GameVo Run => Current.Run;

    public static MapVo Map => Current.Map;

    public static PlayerVo Survivor => Current.Player;

    public static PlayerProperty Vitals => Survivor.property;

    public static List<ItemVo> Bag => Survivor.bagList;

    public static bool IsOnMap => Scenes.Current == GlobalConfig.SCENE_MAP;

    /// <summary>Whether the hero is in a building or in the street, and not on the map or in a menu.</summary>
    public static bool IsOnFoot => Tools.Instance.GetPlayer() != null;

    public static Transform Hero => Tools.Instance.GetPlayer()!;

    public static IEnumerable<ZombieObjectHolder> Enemies =>
        All<ZombieObjectHolder>().Where(actor => !actor.IsDead() && Tools.Instance.CheckIsEmeny(actor.SceneObject));

    /// <summary>The rooms that haven't been opened yet.</summary>
    public static List<SceneBlackCover> DarkRooms => All<SceneBlackCover>().FindAll(room => room.SceneObject.Children[0].IsActive);

    /// <summary>The dialog or screen that lies above all others.</summary>
    public static SceneObject? TopWindow => QBDialogManger.Instance.GetOpenUICount() + UIMgr.Instance.GetOpenUICount() == 0
        ? null
        : windowLayers.SelectMany(layer => UIRoot.Layer(layer).GetComponentsBelow<BaseView>())
            .Select(view => view.SceneObject)
            .LastOrDefault(window => QBDialogManger.Instance.CheckDialogIsOpen(window.Name) || UIMgr.Instance.CheckUIIsOpen(window.Name));

    public static bool IsOpen(string window) => TopWindow?.Name == window;

    public static List<T> All<T>() where T : Component => SceneObject.FindAll<T>();

    public static bool IsIn(SceneBlackCover room, Component thing) =>
        room.GetComponent<Collider>()!.Bounds.Contains(thing.Transform.Position + Vector2.UnitY);

    /// <summary>How far a thing is to the right of the hero; negative for the left.</summary>
    public static float Ahead(Component thing) => thing.Transform.Position.X - Hero.Position.X;

    public static float Distance(Component thing) => MathF.Abs(Ahead(thing));

    public static int FloorsUp(Component thing) =>
        (int)MathF.Floor((thing.Transform.Position.Y - Hero.Position.Y + 1) / GlobalConfig.SCENE_ROOM_HEIGHT);

    /// <summary>The nearest thing. Everything on the same floor counts as nearer than other floors.</summary>
    public static T? Nearest<T>(IEnumerable<T> things) where T : Component =>
        things.MinBy(thing => (Math.Abs(FloorsUp(thing)), Distance(thing)));

    public static bool IsInReach(SceneObject control) => Canvases.ObjectAt(TestGame.PlaceOf(control)) is { } top && top.IsWithin(control);

    /// <summary>
    /// A point within an area of the scene that is on the screen, isn't covered by the UI, and where a tap hits the wanted thing.
    /// </summary>
    public static Vector2? FreeSpot(Area area, Func<SceneObject?, bool> isWanted)
    {
        float[] shares = [0.5f, 0.3f, 0.7f, 0.1f, 0.9f];
        var camera = Camera.Main!;
        return shares.SelectMany(y => shares.Select(x => (Vector2?)(area.Min + area.Size * new Vector2(x, y)))).FirstOrDefault(spot =>
            camera.View.Contains(spot!.Value) && Canvases.ObjectAt(camera.WorldToScreen(spot.Value)) == null
                && isWanted(Picker.At(spot.Value)));
    }
}
