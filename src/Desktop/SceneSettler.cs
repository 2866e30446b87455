namespace KeepTheLamp.Desktop;

/// <summary>
/// Collects garbage in the first moments of a scene, when nobody notices. Else the first collections in the middle of play
/// would have to move all of the new scene, which takes longer than a frame.
/// </summary>
internal sealed class SceneSettler
{
    private const int PicturesOfBuilding = 3;

    private int pictures;

    public SceneSettler() => Scenes.Loaded.Add(_ => pictures = 0);

    public void CountPicture()
    {
        if (++pictures != PicturesOfBuilding) return;

        // Twice, since the quick collections leave alone only what has survived two of them.
        GC.Collect(generation: 1);
        GC.Collect(generation: 1);
    }
}
