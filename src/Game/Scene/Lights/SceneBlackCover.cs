namespace KeepTheLamp;

/// <summary>
/// The darkness over a room that the hero hasn't seen. It goes for good when one of the room's doors opens or the lift arrives.
/// </summary>
public sealed class SceneBlackCover : ScenePassiveStuff<BlackCoverVo>
{
    /// <summary>How far a door may be from one of the lower corners to belong to this room, in units.</summary>
    private const float DoorReach = 1;

    private const float IntoTheWalls = 0.4f;
    private const float FadeSeconds = 0.3f;

    /// <summary>Nobody gets at what lies in the dark, so the hero opens the next closed door on the way there.</summary>
    public void OnTouch()
    {
        if (Tools.Instance.GetPlayer() is not { } hero) return;

        var room = GetComponent<Collider>()!.Bounds;
        var (from, to) = (Math.Min(hero.Position.X, room.Center.X), Math.Max(hero.Position.X, room.Center.X));
        var door = SceneObject.FindAll<SceneDoorStuff>()
            .Where(door => !door.IsOpen && !door.IsBroken && IsNear(room.Min.Y, door.Transform.Position.Y))
            .Where(door => door.Transform.Position.X >= from && door.Transform.Position.X <= to)
            .MinBy(door => Math.Abs(door.Transform.Position.X - hero.Position.X));
        // From another floor the way leads to the lift first, whatever was tapped.
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_ON_EXPLORE_ITEM, door == null ? SceneObject : door.SceneObject);
    }

    protected override void Initialize(bool isFirstTimeCreate)
    {
        if (Vo.isHide)
        {
            SceneObject.Destroy();
            return;
        }
        if (SceneObject.Children is not [var dark, ..]) return;

        dark.SetActive(GlobalConfig.IsSurvival);
        if (GlobalConfig.IsSurvival && dark.Name == "Core" && dark.GetComponent<Sprite>() is { } core)
        {
            core.size.X += IntoTheWalls;
            // With this skill, the hero sees into dark rooms, so the darkness is a thin one.
            if (SkillDataMgr.Instance.investigatUnLock) core.image = Resources.Load<Picture>("Img/Room/Ui_board_X");
        }
        Listen(QuillBoxFacade.NOTIFY.On<Vector2>(NotifyConfig.OPEN_ROOM_DOOR), OnReceiveDoorOpen);
    }

    private void OnReceiveDoorOpen(Vector2 place)
    {
        if (Vo.isHide || !IsWayIn(place)) return;

        Vo.isHide = true;
        SceneObject.GetComponentAbove<RoomController>()?.isOpen = true;
        SceneObject.Children[0].GetComponent<Sprite>()!.TweenAlpha(0, FadeSeconds).Then(SceneObject.Destroy);
    }

    private bool IsWayIn(Vector2 place)
    {
        var room = GetComponent<Collider>()!.Bounds;
        return room.Contains(place) || (IsNear(room.Min.Y, place.Y) && (IsNear(room.Min.X, place.X) || IsNear(room.Max.X, place.X)));
    }

    private static bool IsNear(float edge, float door) => MathF.Abs(edge - door) <= DoorReach;
}
