namespace KeepTheLamp;

/// <summary>Scenery that belongs to some places of the story mode.</summary>
public sealed class OnlyInPlaces : Component
{
    /// <summary>Such as "1_1".</summary>
    public string[] places = [];

    /// <summary>The usual scenery, which makes way for it.</summary>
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
