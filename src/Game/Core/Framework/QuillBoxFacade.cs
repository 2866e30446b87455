namespace KeepTheLamp;

/// <summary>
/// Gives access to what all parts of the game need: events by name, texts, resources and the mediators. Made at its first use.
/// </summary>
public sealed class QuillBoxFacade : Component
{
    private static readonly QuillBoxNotifyDummyWrap noNotifications = new();
    private static readonly QuillBoxI18NDummyWrap noTexts = new();
    private static QuillBoxFacade? current;

    private readonly QBMediatorHolder mediators = new();
    private readonly QBNotification notifications = new();
    private readonly QBI18NManger texts = new();
    private readonly QBResource resources = new();

    /// <summary>Stays when the scene changes, and can run routines that have to go on then. Null once the program ends.</summary>
    public static QuillBoxFacade? instance
    {
        get
        {
            if (App.IsQuitting) return null;
            return current != null ? current : new SceneObject("QuillBoxHolder").AddComponent<QuillBoxFacade>();
        }
    }

    public static QBNotification NOTIFY => instance is { } facade ? facade.notifications : noNotifications;

    public static QBI18NManger I18N => instance is { } facade ? facade.texts : noTexts;

    public static QBMediatorHolder? MEDIATOR_HOLDER => instance?.mediators;

    public static QBResource? RES => instance?.resources;

    /// <summary>Removes all listeners of the old scene. The mediators listen again at once.</summary>
    internal static void OnSceneGone()
    {
        if (App.IsQuitting || current == null) return;
        current.notifications.Cleanup();
        current.mediators.ReRegistorAllEvent();
    }

    protected override void OnCreate()
    {
        current = this;
        Scenes.Keep(SceneObject);
        Listen(Scenes.Loaded, OnLevelFinishedLoading);
        Text.Translate = texts.SayOnLabel;
        WatchScene();
    }

    private static void OnLevelFinishedLoading(string scene) => WatchScene();

    private static void WatchScene() =>
        new SceneObject("QuillBoxOnSceneDesotryHolder").AddComponent<QuillBoxOnSceneDestoryHandler>();
}
