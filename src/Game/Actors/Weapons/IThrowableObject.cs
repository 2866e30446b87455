namespace KeepTheLamp;

/// <summary>Something that the hero throws. It has a body too.</summary>
public interface IThrowableObject
{
    SceneObject? thrower { get; set; }

    float throwStrength { get; }

    /// <summary>How hard it is spun; 0 for not at all.</summary>
    float torqueStrength { get; }
}
