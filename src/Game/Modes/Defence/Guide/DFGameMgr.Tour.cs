namespace KeepTheLamp;

// The camera tour in the guide to defence nights.
public sealed partial class DFGameMgr
{
    private readonly CameraTour tour = new();

    /// <summary>Whether the camera tour is under way. The player can only watch, so no more zombies come than the tour shows.</summary>
    public bool IsOnTour => tour.IsUnderWay;

    public void AddGuideCameraTargetList(Transform target) => tour.Places.Add(target);

    /// <param name="guideID">The step of the guide that ends with the tour.</param>
    public void PlayGuideCamera(short guideID)
    {
        CloseAllScreens();
        if (tour.Places.Count > 0) StartRoutine(tour.Play(guideID));
    }

    public void ChangeCameraTarget(Transform target) => CameraFollow.Main!.FollowOnly(target);
}
