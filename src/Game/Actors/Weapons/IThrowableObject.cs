namespace KeepTheLamp;

/// <summary>Something that can be thrown. Its object also has a <see cref="Body"/>.</summary>
public interface IThrowableObject
{
    SceneObject? thrower { get; set; }

    float throwStrength { get; }

    /// <summary>How fast it spins; 0 for not at all.</summary>
    float torqueStrength { get; }
}
