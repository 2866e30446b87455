/*
 * Tests changes of scene through SceneMgr: the order in which the old scene is cleared, when the
 * server is asked, and what stays in memory afterwards. The tests ask for a change, let frames
 * pass with game.Step and then look at the current scene, at the notes in told or at the memory in
 * use. For the memory tests, Visit repeats a round trip full of listening Townsman components,
 * while DrawSomething loads and draws a panel and keeps only weak references to it.
 */
using Google.Protobuf;
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Content;
using KeepTheLamp.Tests.Net;
using Pb;

namespace KeepTheLamp.Tests.Core.Scenes;

public sealed class SceneMgrTests : PlayedTest
{
    /// <summary>A component that uses the game as most components in scenes do: it listens to events and starts timers.</summary>
    private sealed class Townsman : Component
    {
        /// <summary>
        /// Shared by all townsmen, so it has to be set to zero before a broadcast whose listeners
        /// are to be counted.
        /// </summary>
        public static int Heard;

        /// <summary>Large enough to show in the measured memory when it isn't freed.</summary>
        private readonly byte[] luggage = new byte[10_000];

        protected override void OnActive()
        {
            // OnInactive takes back only the day listener. This one is left for the change of
            // scene to remove.
            QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.PLAYER_VO_BAG_LIST_CHANGE, Hear);
            DelegateMgr.Instance.onDayChange.Add(Hear);
        }

        protected override void OnInactive() => DelegateMgr.Instance.onDayChange.Remove(Hear);

        /// <summary>
        /// An instance method that uses the luggage: whoever still holds this listener keeps the
        /// townsman and his 10,000 bytes alive.
        /// </summary>
        private void Hear() => Heard += luggage.Length;
    }

    private List<string> told;

    [SetUp]
    public void Begin()
    {
        TestTables.SpeakEnglish();
        told = [];
        DelegateMgr.Instance.changeSceneFinish.Add(() => told.Add("finished"));
    }

    [Test]
    public void The_old_scene_is_cleared_one_frame_after_the_change_was_asked_for()
    {
        // Notes the scene that is current when the event arrives. The expected empty name proves
        // that the event came before MapScene took over.
        QuillBoxFacade.NOTIFY.AddListener(
            NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED, () => told.Add("player gone from " + Engine.Scenes.Current));
        GameVariable.IsAttackFinish = false;
        CombatMgr.Instance.ReviveCount = 2;

        var load = SceneMgr.Instance.ChangeOldScene("MapScene");
        // The name changes at once, but nobody has been told anything yet: the clearing waits for
        // the next frame.
        Assert.That(SceneMgr.Instance.sceneName, Is.EqualTo("MapScene"));
        Assert.That(told, Is.Empty);

        while (!load.IsDone) game.Step();
        Assert.That(told, Is.EqualTo(new[] { "player gone from " }), "the new scene's player must not be the one that goes");
        Assert.That((GameVariable.IsAttackFinish, CombatMgr.Instance.ReviveCount), Is.EqualTo((true, 0)));
    }

    [Test]
    public void Going_home_asks_nobody_and_tells_when_it_is_done()
    {
        Connection.Open();
        // No answer from a server is prepared here, and the scene is reached all the same.
        SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_WELCOME);
        game.Step(0.2f);

        Assert.That(Engine.Scenes.Current, Is.EqualTo(GlobalConfig.SCENE_WELCOME));
        Assert.That(told, Is.EqualTo(new[] { "finished" }));
    }

    [TestCase(0, "GameScene", TestName = "A fight begins when the server agrees")]
    [TestCase(12, "", TestName = "A fight that the server refuses doesn't begin")]
    public void Fight(int errorCode, string expected)
    {
        var server = new MadeUpServer();
        Web.ConnectTo(server);
        GlobalConfig.GAME_SERVER_URL = "https://made.up/game";

        GlobalConfig.GameMode = GlobalConfig.MODE_STORY;
        SceneMgr.Instance.ChangeScene("GameScene");
        game.Step(0.2f);
        // Without an answer the scene must not change, however the server will decide.
        Assert.That(Engine.Scenes.Current, Is.Empty);

        var answer = new BeginDungeonResponse { ErrorCode = errorCode };
        // The answer goes out under the code of the request it belongs to. Error code 0 leads to
        // GameScene, 12 leaves the current scene empty.
        server.Answer(new GameResponseFrame(0, GameConst.BeginDungeonRequest, answer.ToByteArray()).ToBytes());
        game.Step(0.2f);
        Assert.That(Engine.Scenes.Current, Is.EqualTo(expected));
    }

    [Test]
    public void Whoever_goes_from_scene_to_scene_leaves_nothing_behind()
    {
        using var content = TemplatesOnly();
        // The fixture holds templates only, so missing pictures and sounds are logged and have to
        // be announced.
        LogWatch.Expect("there is no Picture");
        LogWatch.Expect("there is no AudioClip");
        TestGame.StandIn("Scenes/StreetScene");
        TestGame.StandIn("Scenes/MapScene");
        // Three rounds first, so that whatever is loaded once and then kept is already part of the
        // first count.
        for (var i = 0; i < 3; i++) Visit();
        var (objects, bytes) = Count();

        // Ten rounds make 200 townsmen with 2,000,000 bytes of luggage. The margin of 200,000 is
        // what a single round brings, so keeping all of them would show clearly.
        for (var i = 0; i < 10; i++) Visit();

        Assert.That(Count().Objects, Is.EqualTo(objects));
        Assert.That(Count().Bytes, Is.LessThan(bytes + 200_000));
        // Both events are sent when all townsmen should be gone. One forgotten listener would
        // raise the sum by 10,000.
        Townsman.Heard = 0;
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_VO_BAG_LIST_CHANGE);
        DelegateMgr.Instance.onDayChange.Send();
        Assert.That(Townsman.Heard, Is.Zero);
    }

    [Test]
    public void The_reset_frees_templates_but_keeps_the_art_that_is_drawn_already()
    {
        var (template, picture) = DrawSomething();

        SceneMgr.Instance.Clear();
        game.Step();
        SceneMgr.Instance.Clear();

        Assert.That(template.IsAlive, Is.False);
        // The old reference is read first, then the panel is drawn again. Getting the same object
        // shows that the picture was kept and not loaded a second time.
        Assert.That(picture.Target, Is.Not.Null.And.SameAs(DrawSomething().Picture.Target));
    }

    /// <summary>
    /// Returns weak references and keeps the strong ones in its own locals, so the test itself
    /// doesn't hold on to the template or the picture.
    /// </summary>
    private (WeakReference Template, WeakReference Picture) DrawSomething()
    {
        var template = Resources.Load<ObjectTemplate>("Prefab/GUI/Parts/Panel")!;
        var panel = template.Copy<Image>(UIRoot.Layer("HUDRoot"));
        // The picture is read only after a frame and a capture, when the panel has been drawn.
        game.Step();
        Screen.Capture();
        return (new WeakReference(template), new WeakReference(panel.picture));
    }

    /// <summary>Content without sounds and pictures. Those are made in the background, which would disturb the measured memory.</summary>
    private static ContentFixture TemplatesOnly()
    {
        var templates = Resources.Folder.Files.Where(file => file.StartsWith("Prefab/") || file.StartsWith("ServerGame/"));
        // The list is filled before the constructor runs, so the files are read from the folder
        // that is in use until then.
        return new ContentFixture([.. templates.Select(file => (file, File.ReadAllText(Path.Combine(Resources.Folder.Root, file))))]);
    }

    /// <summary>
    /// One round trip: to the street, 20 townsmen, then on to the map. Those with an even number go
    /// to the pool and the others stay in the scene, so ten leave each way.
    /// </summary>
    private void Visit()
    {
        var load = SceneMgr.Instance.ChangeOldScene("StreetScene");
        while (!load.IsDone) game.Step();

        for (var i = 0; i < 20; i++)
        {
            var townsman = new SceneObject("Townsman");
            townsman.AddComponent<Townsman>();
            if (i % 2 == 0) PoolMgr.Instance.ReuseObject(townsman);
        }
        game.Step();
        SceneMgr.Instance.ChangeOldScene("MapScene");
        game.Step(0.1f);
    }

    /// <summary>
    /// The forced collection removes what nobody refers to any more, so the figure shows what is
    /// really kept.
    /// </summary>
    private static (int Objects, long Bytes) Count() => (Engine.Scenes.Roots.Count, GC.GetTotalMemory(forceFullCollection: true));
}
