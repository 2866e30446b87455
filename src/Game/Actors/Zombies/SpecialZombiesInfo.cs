namespace KeepTheLamp;

/// <summary>For zombies whose strength comes from the table of a scene, such as the airport.</summary>
/// <param name="zombieId">The row in that table.</param>
public sealed record SpecialZombiesInfo(int sceneId, int zombieId)
{
    public const int Airport = 1;
}
