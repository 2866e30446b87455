namespace KeepTheLamp;

/// <summary>Tries out loading: holds a scene back for two seconds, shows it and puts a room into it.</summary>
public sealed class LoadALoadBtn : Component
{
    private const float Loaded = 0.9f;

    private bool isLoading;

    public void OnClickLoadBtn()
    {
        if (isLoading) return;

        isLoading = true;
        StartRoutine(Load());
    }

    private static IEnumerator<Wait> Load()
    {
        var load = Scenes.Load("LoadingB");
        load.IsHeld = true;
        yield return Wait.Until(() => load.Progress >= Loaded);
        yield return Wait.Seconds(2);

        Scenes.Loaded.Add(SetUp);
        load.IsHeld = false;
    }

    private static void SetUp(string scene)
    {
        Scenes.Loaded.Remove(SetUp);
        if (SceneObject.FindActive("SceneRoot") is not { } root) return;

        Log.Info($"Start Pos is :{root.Find("BuildStartPosPH")}");
        _ = new SceneObject("Room1", root);
    }
}
