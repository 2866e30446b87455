namespace KeepTheLamp;

/// <summary>Scenery that is only shown in some places of the story mode.</summary>
public sealed class OnlyInPlaces : Component
{
    /// <summary>The places, such as "1_1".</summary>
    public string[] places = [];

    /// <summary>The usual scenery, which is hidden there.</summary>
    public SceneObject[] insteadOf = [];

    protected override void OnStart()
    {
        if (places.Contains(CombatMgr.Instance.GetCurrentCheckPointInfo()!.ID))
        {
            foreach (var usual in insteadOf) usual.SetActive(false);
        }
        else SceneObject.SetActive(false);
    }
}
