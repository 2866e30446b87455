namespace KeepTheLamp;

// Before the first night the camera shows where they come from, and what they are after.
public sealed partial class DFGameMgr
{
    private const float SecondsAtEachPlace = 3;
    private const float SecondsToSettle = 1.5f;

    private readonly List<Transform> cameraTargetList = [];

    /// <summary>The player can only watch, so no more of the dead come than there must be to look at.</summary>
    public bool IsOnTour { get; private set; }

    public void AddGuideCameraTargetList(Transform target) => cameraTargetList.Add(target);

    /// <param name="guideID">The step of the guide that ends with the tour.</param>
    public void PlayGuideCamera(short guideID)
    {
        CloseAllScreens();
        if (cameraTargetList.Count > 0) StartRoutine(StartGuideCamera(guideID));
    }

    public void ChangeCameraTarget(Transform target) => CameraFollow.Main!.FollowOnly(target);

    private IEnumerator<Wait> StartGuideCamera(short guideID)
    {
        var events = DelegateMgr.Instance;
        IsOnTour = true;
        events.onDisableUI?.Invoke(true);
        yield return Wait.Seconds(1);
        events.onHideMianUI?.Invoke(true);
        yield return Wait.Seconds(SecondsToSettle);
        foreach (var place in cameraTargetList.OrderBy(place => !place.SceneObject.Name.Contains("point")))
        {
            ChangeCameraTarget(place);
            yield return Wait.Seconds(SecondsAtEachPlace);
        }
        ChangeCameraTarget(Tools.Instance.GetPlayer()!);
        yield return Wait.Seconds(SecondsToSettle);
        events.onHideMianUI?.Invoke(false);
        cameraTargetList.Clear();
        IsOnTour = false;
        DefendGuideMgr.Instance.OnGuideFinish(guideID);
        events.onDisableUI?.Invoke(false);
    }
}
