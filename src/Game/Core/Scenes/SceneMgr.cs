namespace KeepTheLamp;

/// <summary>Changes the scene, and resets all that isn't part of a scene.</summary>
public sealed partial class SceneMgr : SingletonComponent<SceneMgr>
{
    private static readonly HashSet<string> scenesWithoutFights =
        [GlobalConfig.SCENE_WELCOME, GlobalConfig.SCENE_START, GlobalConfig.SCENE_CG, GlobalConfig.SCENE_LOADING];

    /// <summary>The left end of the building or street, and the right one.</summary>
    public Vector2 StartPos, EndPos;

    private string nextScene = "";
    private SceneLoad? loading;

    /// <summary>Sent in each frame while a scene loads behind the loading screen, with the progress from 0 to 1.</summary>
    public readonly Signal<float> sceneLoadingUpdate = new();

    /// <summary>The name of the running scene, or of the one that is being loaded.</summary>
    public string sceneName { get; private set; } = GlobalConfig.SCENE_WELCOME;

    /// <summary>Whether there are fights in a scene. Without a name it is the running one.</summary>
    public bool IsCombateScene(string sceneName = "") => !scenesWithoutFights.Contains(sceneName == "" ? this.sceneName : sceneName);

    /// <summary>
    /// Changes the scene behind the loading screen. Before a fight, the server has to agree; if it doesn't, nothing changes.
    /// </summary>
    public void ChangeScene(string sceneName)
    {
        nextScene = sceneName;
        if (IsCombateScene(sceneName)) ServerDataMgr.Instance.BeginDungeonReq();
        else StartChangeScene();
    }

    public void StartChangeScene()
    {
        Clear();
        loading = Scenes.Load(nextScene);
        sceneName = nextScene;
        UIMgr.Instance.Open<LoadingUI>();
    }

    /// <summary>Changes the scene without a loading screen and without asking the server.</summary>
    public SceneLoad ChangeOldScene(string sceneName)
    {
        var load = Scenes.Load(sceneName);
        this.sceneName = sceneName;
        StartRoutine(ClearNextFrame());
        return load;
    }

    protected override void OnFrame()
    {
        if (loading is not { } load) return;
        if (!load.IsDone)
        {
            sceneLoadingUpdate.Send(load.Progress);
            return;
        }
        UIMgr.Instance.Clear();
        loading = null;
        DelegateMgr.Instance.changeSceneFinish.Send();
    }

    // Only in the next frame, since the caller may still need the old scene in this one.
    private IEnumerator<Wait> ClearNextFrame()
    {
        yield return Wait.NextFrame;
        Clear();
    }
}
