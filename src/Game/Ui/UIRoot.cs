namespace KeepTheLamp;

/// <summary>The object above all screens, dialogs and messages. It stays when the scene changes.</summary>
public static class UIRoot
{
    private const string Template = "ServerGame/Prefabs/Base/Dialog";

    /// <summary>The root. If the scene has none, it is made.</summary>
    public static SceneObject Get()
    {
        if (SceneObject.FindActive(GameConst.UIRootName) is { } present) return present;

        var made = Resources.Load<ObjectTemplate>(Template)!.Copy();
        made.Name = GameConst.UIRootName;
        return made;
    }

    /// <summary>One of the layers, such as "DialogRoot/NormalUI".</summary>
    public static SceneObject Layer(string path) => Get().Find(path)!;
}
