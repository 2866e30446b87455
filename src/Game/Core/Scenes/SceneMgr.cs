namespace KeepTheLamp;

/// <summary>Changes the scene, and puts everything that outlives scenes back to how it is between two of them.</summary>
public sealed partial class SceneMgr : SingletonComponent<SceneMgr>
{
    private static readonly HashSet<string> NotCombateScene =
        [GlobalConfig.SCENE_WELCOME, GlobalConfig.SCENE_START, GlobalConfig.SCENE_CG, GlobalConfig.SCENE_LOADING];

    /// <summary>From one end of the building or street to the other.</summary>
    public Vector2 StartPos;
    public Vector2 EndPos;

    private string changeName = "";
    private SceneLoad? asyncOperation;

    /// <summary>From 0 to 1, with each frame while a scene loads behind the loading screen.</summary>
    public readonly Signal<float> sceneLoadingUpdate = new();

    /// <summary>The scene that is here or on its way.</summary>
    public string sceneName { get; private set; } = GlobalConfig.SCENE_WELCOME;

    /// <summary>Whether somebody can get hurt there. Without a name: here.</summary>
    public bool IsCombateScene(string sceneName = "") => !NotCombateScene.Contains(sceneName == "" ? this.sceneName : sceneName);

    /// <summary>Behind the loading screen. The server has to agree to a fight first; if it doesn't, everything stays as it is.</summary>
    public void ChangeScene(string sceneName)
    {
        changeName = sceneName;
        if (IsCombateScene(sceneName)) ServerDataMgr.Instance.BeginDungeonReq();
        else StartChangeScene();
    }

    public void StartChangeScene()
    {
        Clear();
        asyncOperation = Scenes.Load(changeName);
        sceneName = changeName;
        UIMgr.Instance.Open<LoadingUI>();
    }

    /// <summary>Without a loading screen, and without asking anybody.</summary>
    public SceneLoad ChangeOldScene(string sceneName)
    {
        var load = Scenes.Load(sceneName);
        this.sceneName = sceneName;
        StartRoutine(ClearNextFrame());
        return load;
    }

    protected override void OnFrame()
    {
        if (asyncOperation is not { } load) return;
        if (!load.IsDone)
        {
            sceneLoadingUpdate.Send(load.Progress);
            return;
        }
        UIMgr.Instance.Clear();
        asyncOperation = null;
        DelegateMgr.Instance.changeSceneFinish.Send();
    }

    // Whoever asked for the change may still need the old scene in this frame.
    private IEnumerator<Wait> ClearNextFrame()
    {
        yield return Wait.NextFrame;
        Clear();
    }
}
