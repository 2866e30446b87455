namespace KeepTheLamp;

/// <summary>At the beginning of a scene, makes the objects that stay in all scenes, and closes the dialogs of the last one.</summary>
public sealed class MainSceneLogic : Component
{
    protected override void OnCreate()
    {
        Provide("MainLoop", "ServerGame/Prefabs/Base/MainLoop");
        Provide("Canvas/NetworkLoading", "Prefab/GUI/SceneUI/GameScene/Canvas");
        SceneObject.FindActive("DialogTest")?.Destroy();
        QBDialogManger.Instance.Clear();
    }

    private static void Provide(string path, string template)
    {
        if (SceneObject.FindActive(path) == null) Resources.Load<ObjectTemplate>(template)?.Copy();
    }
}
