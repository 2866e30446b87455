namespace KeepTheLamp;

/// <summary>The lift on one floor. It asks which floor the hero wants to go to, unless there is only one other.</summary>
public sealed class SceneLift : Component, IInteractiveable
{
    /// <summary>From the lift to the place where somebody stands who steps out of it.</summary>
    private static readonly Vector2 toDoorstep = new(0, -1.8f);

    public float interactiveRange = 0.8f;
    public bool isPlayUseInteractiveItemAnimation;

    private SceneLift?[] lifts = [];
    private int basements;

    /// <summary>0 is the ground floor, and the basement lies below.</summary>
    public int CurrentFloor { get; private set; }

    public float InteractiveRange => interactiveRange;

    public bool IsPlayUseInteractiveItemAnimation => isPlayUseInteractiveItemAnimation;

    /// <param name="allPortalDoorArray">The lifts of all floors from the ground up, and last those of the basement.</param>
    public void Initialize(int currentFloor, SceneLift?[] allPortalDoorArray, int basement) =>
        (CurrentFloor, lifts, basements) = (currentFloor, allPortalDoorArray, basement);

    public void Interactive(SceneObject user)
    {
        if (lifts.Length == 2)
        {
            MoveToPortal(user, CurrentFloor == 0 ? 1 : 0);
            SoundManger.instance.PlayFX(SoundManger.FX.StairWalk);
            return;
        }
        QBDialogManger.Instance
            .Open<ElevatorChoiceFloorDialog>(dialog => dialog.OnShow(CurrentFloor, lifts.Length, basements))
            .SetClickOkCallback(user, MoveToPortal);
    }

    /// <param name="portalIndex">The number of the floor, or the index of its lift.</param>
    public void MoveToPortal(SceneObject user, int portalIndex)
    {
        var other = lifts.ElementAtOrDefault(portalIndex < 0 ? portalIndex + lifts.Length : portalIndex);
        if (other == null)
        {
            Log.Error($"There is no lift on floor {portalIndex}");
            return;
        }
        user.Transform.Position = other.Transform.Position + toDoorstep;
        SlideDoors();
        other.SlideDoors();
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.OPEN_ROOM_DOOR, user.Transform.Position);
    }

    private void SlideDoors() => GetComponent<Animator>()?.Play("ride");
}
