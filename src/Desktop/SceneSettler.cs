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

        // Only what has lived through two collections is left alone by the quick ones.
        GC.Collect(generation: 1);
        GC.Collect(generation: 1);
    }
}
