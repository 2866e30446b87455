namespace KeepTheLamp;

/// <summary>
/// In the story mode there is a way out only where getting out is the task, and it lies at the far end of the top floor,
/// seen from where the hero comes in.
/// </summary>
public sealed class SceneRoot : Component
{
    // From the far end of the building
    private const float Outside = 4, Inside = -0.9f;

    /// <summary>Hangs on the right end of the ground floor, and points to the right.</summary>
    public SceneObject exportSign;

    protected override void OnStart()
    {
        var place = CombatMgr.Instance.GetCurrentCheckPointInfo()!;
        exportSign.Transform.LocalPosition = SceneGenDTO.PlaceOf(0, place.TopFloor) with { X = place.TopFloor == 0 ? Outside : Inside };
        exportSign.SetActive(CombatMgr.Instance.PassType == CombatPassType.Arrival);
        if (place.IsFromRight) MoveToTheLeft();
    }

    private void MoveToTheLeft()
    {
        var end = exportSign.Transform.LocalPosition;
        exportSign.Transform.LocalPosition = end with { X = -end.X - SceneGenDTO.PlaceOf(CombatMgr.Instance.GetRoomBuildWidth(), 0).X };
        exportSign.Find("Look")!.GetComponent<Sprite>()!.flipX = false;
    }
}
