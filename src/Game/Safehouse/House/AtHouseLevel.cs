namespace KeepTheLamp;

/// <summary>A part of the house that comes with one level, and may give way at another.</summary>
public sealed class AtHouseLevel : Component
{
    public int from = 1;
    public int upTo = int.MaxValue;

    protected override void OnCreate()
    {
        if (Home.Level.level < from || Home.Level.level > upTo) SceneObject.SetActive(false);
    }
}
