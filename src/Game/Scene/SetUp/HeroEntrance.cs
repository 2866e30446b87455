namespace KeepTheLamp;

/// <summary>How a hero comes into a scene that is just being made.</summary>
public static class HeroEntrance
{
    public static SceneObject? Enter(int hero, Vector2 place) =>
        QuillBoxFacade.RES?.GetRes<ObjectTemplate>("Prefab/Actor/Player/PlayerCharacter_" + hero, logError: true)?.Copy(null, place);

    /// <summary>The first picture shows him already.</summary>
    public static void Follow(SceneObject hero, Transform sceneRoot)
    {
        var camera = sceneRoot.SceneObject.GetComponentBelow<CameraFollow>()!;
        camera.Add(hero.Transform);
        camera.Transform.Position = hero.Transform.Position + camera.aim;
    }
}
