namespace KeepTheLamp;

/// <summary>The way to what everybody needs: announcements, texts, resources and the mediators. Made on first use.</summary>
public sealed class QuillBoxFacade : Component
{
    private static readonly QuillBoxNotifyDummyWrap mDummyNofiyWrap = new();
    private static readonly QuillBoxI18NDummyWrap mDummyI18NWrap = new();
    private static QuillBoxFacade? mInstance;

    private readonly QBMediatorHolder mMediatorHolder = new();
    private readonly QBNotification mNotification = new();
    private readonly QBI18NManger mI18NManger = new();
    private readonly QBResource mResource = new();

    /// <summary>Outlives scene changes, so it can carry routines that have to. Empty once the program ends.</summary>
    public static QuillBoxFacade? instance
    {
        get
        {
            if (App.IsQuitting) return null;
            return mInstance != null ? mInstance : new SceneObject("QuillBoxHolder").AddComponent<QuillBoxFacade>();
        }
    }

    public static QBNotification NOTIFY => instance is { } facade ? facade.mNotification : mDummyNofiyWrap;

    public static QBI18NManger I18N => instance is { } facade ? facade.mI18NManger : mDummyI18NWrap;

    public static QBMediatorHolder? MEDIATOR_HOLDER => instance?.mMediatorHolder;

    public static QBResource? RES => instance?.mResource;

    /// <summary>Listeners never outlive their scene; the mediators come back at once.</summary>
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
