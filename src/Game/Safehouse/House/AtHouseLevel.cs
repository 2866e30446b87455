namespace KeepTheLamp;

/// <summary>A part of the house that is only there from one level on, and possibly up to another.</summary>
public sealed class AtHouseLevel : Component
{
    public int from = 1;
    public int upTo = int.MaxValue;

    protected override void OnCreate()
    {
        if (Home.Level.level < from || Home.Level.level > upTo) SceneObject.SetActive(false);
    }
}
