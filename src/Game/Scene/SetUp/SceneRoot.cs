namespace KeepTheLamp;

/// <summary>In the story mode there is a way out only where getting out is the task, and it lies at the far end of the top floor.</summary>
public sealed class SceneRoot : Component
{
    // From the right end of the building
    private const float Outside = 4, Inside = -0.9f;

    /// <summary>Hangs on the right end of the ground floor.</summary>
    public SceneObject exportSign;

    protected override void OnStart()
    {
        var topFloor = CombatMgr.Instance.GetCurrentCheckPointInfo()!.TopFloor;
        exportSign.Transform.LocalPosition = SceneGenDTO.PlaceOf(0, topFloor) with { X = topFloor == 0 ? Outside : Inside };
        exportSign.SetActive(CombatMgr.Instance.PassType == CombatPassType.Arrival);
    }
}
