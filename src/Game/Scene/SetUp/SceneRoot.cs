namespace KeepTheLamp;

/// <summary>
/// Places the exit in the fights of the story mode. There is one only where getting out is the goal, and it lies at the far end of the top
/// floor, seen from where the hero comes in.
/// </summary>
public sealed class SceneRoot : Component
{
    // Distances from the far end of the building
    private const float Outside = 4, Inside = -0.9f;

    /// <summary>The sign with the arrow to the exit, at the right end of the ground floor.</summary>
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
