namespace KeepTheLamp;

/// <summary>Marks one of the dead whose strength comes from a scene's own table.</summary>
/// <param name="zombieId">Its row there.</param>
public sealed record SpecialZombiesInfo(int sceneId, int zombieId)
{
    public const int Airport = 1;
}
