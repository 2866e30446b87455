/*
 * Clears the two root objects of a building under sceneRootTrans, makes new ones and lets the
 * shared generator fill them. Generate and ReCreateFromVo run the same routine and differ in its
 * last step: one builds from the configuration of buildingID, the other from saved state. Generate
 * first makes a new BuildingVo the entered building.
 */
namespace KeepTheLamp;

/// <summary>Builds one kind of building into a developer's scene, again and again.</summary>
public sealed class DevGenerateScene : Component
{
    private const float Pause = 0.2f;
    private const string Rooms = "BuildingStart";
    private const string Actors = "ActorRoot";

    private static readonly Vector2 start = new(-13.61f, 0);

    public string buildingID = "Demo";
    public Transform sceneRootTrans;

    public void Generate()
    {
        Current.Map.CurrentEnterBuildVo = new BuildingVo { metaBuildingType = buildingID, isAlreadyGenerate = true };
        StartRoutine(Build(generator => generator.GenerateBuildingFromMeta(MetaSceneGenerate.instance.GetBuildingInfoByID(buildingID))));
    }

    /// <summary>Builds the building from its saved state, as for a player who comes back.</summary>
    public void ReCreateFromVo()
    {
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_SCENE_QUIT);
        StartRoutine(Build(generator => generator.GenerateBuildingFromVo()));
    }

    private IEnumerator<Wait> Build(Action<SceneGeneratorFacade> generate)
    {
        var root = sceneRootTrans.SceneObject;
        // The old roots must go before new ones with the same names are added, or repeated builds
        // would pile up. On the first build there may be none to find.
        foreach (var name in new[] { Rooms, Actors })
        {
            if (root.Find(name) is { } old) old.Destroy();
        }
        yield return Wait.Seconds(Pause);

        new SceneObject(Rooms, root).Transform.LocalPosition = start;
        _ = new SceneObject(Actors, root);
        yield return Wait.Seconds(Pause);

        // The generator is tied to the root only now, when both new objects stand under it. The
        // step passed in comes last, at least 0.4 seconds after the start because of the two
        // pauses.
        SceneGeneratorFacade.instance.Initialize(root);
        generate(SceneGeneratorFacade.instance);
    }
}
