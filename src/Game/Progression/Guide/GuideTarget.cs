namespace KeepTheLamp;

/// <summary>Makes its object what some steps of the guide point at: <c>&lt;GuideTarget steps="2;38"/&gt;</c>.</summary>
public sealed class GuideTarget : Component
{
    public int[] steps = [];

    /// <summary>Only in the fight for this place, such as "1_1".</summary>
    public string place = "";

    // Not earlier: the screen binds its buttons first, so that a click does its work before it ends the step.
    protected override void OnStart()
    {
        if (place != "" && place != CombatMgr.Instance.GetCurrentCheckPointInfo()?.ID) return;
        foreach (var step in steps) GuideMgr.Instance.RegisteGuide(step, SceneObject);
    }
}
