namespace KeepTheLamp;

/// <summary>The tour of the camera before the first defence night. It shows where the zombies come from and what they attack.</summary>
public sealed class CameraTour
{
    private const float SecondsAtEachPlace = 3;
    private const float SecondsToSettle = 1.5f;

    public List<Transform> Places { get; } = [];

    public bool IsUnderWay { get; set; }

    /// <param name="guideID">The step of the guide that ends with the tour.</param>
    public IEnumerator<Wait> Play(short guideID)
    {
        var events = DelegateMgr.Instance;
        IsUnderWay = true;
        events.onDisableUI.Send(true);
        yield return Wait.Seconds(1);
        events.onHideMianUI.Send(true);
        yield return Wait.Seconds(SecondsToSettle);
        // First the points at which the zombies appear, then the crates with supplies
        foreach (var place in Places.OrderBy(place => !place.SceneObject.Name.Contains("point")))
        {
            CameraFollow.Main!.FollowOnly(place);
            yield return Wait.Seconds(SecondsAtEachPlace);
        }
        CameraFollow.Main!.FollowOnly(Tools.Instance.GetPlayer()!);
        yield return Wait.Seconds(SecondsToSettle);
        events.onHideMianUI.Send(false);
        Places.Clear();
        IsUnderWay = false;
        DefendGuideMgr.Instance.OnGuideFinish(guideID);
        events.onDisableUI.Send(false);
    }
}
