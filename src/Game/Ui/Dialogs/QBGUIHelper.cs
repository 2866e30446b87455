namespace KeepTheLamp;

/// <summary>Small functions for dialogs, to find their parts by name and to fade them in.</summary>
public static class QBGUIHelper
{
    public static void SetText(SceneObject target, string text) => SetText(target.GetComponent<Text>()!, text);

    public static void SetText(Text label, string text) => label.text = text;

    public static void SetTextWithKey(SceneObject target, string key) => SetText(target, QuillBoxFacade.I18N.GetText(key));

    public static void SetTextWithKey(Text label, string key) => SetText(label, QuillBoxFacade.I18N.GetText(key));

    public static Transform? QBGetChildTransform(SceneObject target, string path) => Find(target, path, "1EQvxDFw")?.Transform;

    public static SceneObject? QBGetChildObject(SceneObject target, string path) => Find(target, path, "S0jzOwTP");

    public static T? QBGetChildComponent<T>(SceneObject target, string path) where T : class
    {
        if (Find(target, path, "9WfeKg9f") is not { } child) return null;
        var component = child.GetComponent<T>();
        if (component == null) Log.Error($"\"{target.Name}\" has no {typeof(T).Name} at \"{path}\" (M9r3SzYO).");
        return component;
    }

    /// <summary>Fades in all visible parts of an object, in game time.</summary>
    public static void QBFadeShow(SceneObject target, float duration, float delay)
    {
        foreach (var graphic in target.GetComponentsBelow<Graphic>())
        {
            graphic.Alpha = 0;
            graphic.TweenAlpha(1, duration).Delay(delay);
        }
    }

    /// <param name="code">Ends the logged message, and never changes, so that the message can be found in any log.</param>
    private static SceneObject? Find(SceneObject target, string path, string code)
    {
        var child = target.Find(path);
        if (child == null) Log.Error($"\"{target.Name}\" has no child \"{path}\" ({code}).");
        return child;
    }
}
