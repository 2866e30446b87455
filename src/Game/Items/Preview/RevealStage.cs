namespace KeepTheLamp;

/// <summary>A little stage far away from the scene, whose camera draws into a picture on a screen.</summary>
public abstract class RevealStage : Component
{
    public Camera mainCam;

    /// <summary>The picture is as large as the image that shows it, and goes with the stage.</summary>
    protected static T Build<T>(string template, Vector2 place, Image shownIn) where T : RevealStage
    {
        var stage = Resources.Load<ObjectTemplate>(template)!.Copy(localPosition: place).GetComponent<T>()!;
        shownIn.picture = stage.mainCam.target = new LivePicture(shownIn.Rect.Size);
        return stage;
    }
}
