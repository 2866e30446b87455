namespace KeepTheLamp;

/// <summary>The last boss of the story, who keeps hold of the lever of the <see cref="MainSwitch"/>. His animations call this.</summary>
public sealed class LeverKeeper : Component
{
    /// <summary>In his fall, he throws up his arms first.</summary>
    private const float SecondsToLetGo = 0.42f;

    /// <summary>The lever in his hands.</summary>
    public Transform lever;

    private static MainSwitch? Switch => SceneObject.FindAll<MainSwitch>().FirstOrDefault();

    public void TearOut()
    {
        CameraFollow.Main?.Shake();
        if (Switch is { } torn) torn.Spark();
    }

    public void LetGo() => After(SecondsToLetGo, () =>
    {
        if (Switch is { } open) open.TakeBack(lever.Position);
    });
}
