namespace KeepTheLamp;

/// <summary>Base of the small stages far away from the scene, whose cameras draw heroes into the picture of a screen.</summary>
public abstract class RevealStage : Component
{
    public Camera mainCam;

    /// <summary>Makes a stage with a picture of the size of <paramref name="shownIn"/>. Both are destroyed together.</summary>
    protected static T Build<T>(string template, Vector2 place, Image shownIn) where T : RevealStage
    {
        var stage = Resources.Load<ObjectTemplate>(template)!.Copy(localPosition: place).GetComponent<T>()!;
        shownIn.picture = stage.mainCam.target = new LivePicture(shownIn.Rect.Size);
        return stage;
    }
}
