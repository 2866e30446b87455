namespace KeepTheLamp;

/// <summary>
/// Gives access to what all parts of the game need: events by name, texts, resources and the mediators. Made at its first use.
/// </summary>
public sealed class QuillBoxFacade : Component
{
    private static readonly QuillBoxNotifyDummyWrap noNotifications = new();
    private static readonly QuillBoxI18NDummyWrap noTexts = new();
    private static QuillBoxFacade? mInstance;

    private readonly QBMediatorHolder mMediatorHolder = new();
    private readonly QBNotification mNotification = new();
    private readonly QBI18NManger mI18NManger = new();
    private readonly QBResource mResource = new();

    /// <summary>Stays when the scene changes, and can run routines that have to go on then. Null once the program ends.</summary>
    public static QuillBoxFacade? instance
    {
        get
        {
            if (App.IsQuitting) return null;
            return mInstance != null ? mInstance : new SceneObject("QuillBoxHolder").AddComponent<QuillBoxFacade>();
        }
    }

    public static QBNotification NOTIFY => instance is { } facade ? facade.mNotification : noNotifications;

    public static QBI18NManger I18N => instance is { } facade ? facade.mI18NManger : noTexts;

    public static QBMediatorHolder? MEDIATOR_HOLDER => instance?.mMediatorHolder;

    public static QBResource? RES => instance?.mResource;

    /// <summary>Removes all listeners of the old scene. The mediators listen again at once.</summary>
    internal static void OnSceneGone()
    {
        if (App.IsQuitting || mInstance == null) return;
        mInstance.mNotification.Cleanup();
        mInstance.mMediatorHolder.ReRegistorAllEvent();
    }

    protected override void OnCreate()
    {
        mInstance = this;
        Scenes.Keep(SceneObject);
        Listen(Scenes.Loaded, OnLevelFinishedLoading);
        Text.Translate = mI18NManger.SayOnLabel;
        WatchScene();
    }

    private static void OnLevelFinishedLoading(string scene) => WatchScene();

    private static void WatchScene() =>
        new SceneObject("QuillBoxOnSceneDesotryHolder").AddComponent<QuillBoxOnSceneDestoryHandler>();
}
