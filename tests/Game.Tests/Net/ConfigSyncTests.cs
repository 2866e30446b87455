using System.Text;
using KeepTheLamp.LocalServer;

namespace KeepTheLamp.Tests.Net;

public sealed class ConfigSyncTests : PlayedTest
{
    [SetUp]
    public void Open()
    {
        Connection.Open();
    }

    [Test]
    public void The_tables_and_texts_are_there_when_the_sync_is_done()
    {
        var isDone = false;
        new SyncGameConfigLogicProxy().StartSync(() => isDone = true);
        game.Step(seconds: 0.2f);

        Assert.That(isDone, Is.True);
        Assert.That(EnergyConfig.Instance.tips, Is.Not.Empty);
        Assert.That(QuillBoxFacade.I18N.GetText("Store_Title"), Is.EqualTo("Pretend till"));

        var again = false;
        new SyncGameConfigLogicProxy().StartSync(() => again = true);
        Assert.That(again, Is.True, "the second time costs nothing");
    }

    [Test]
    public void Without_tables_the_player_can_try_again()
    {
        LogWatch.Expect("get ab on error");
        Action? retry = null;
        NetworkNotices.RetryOffered += Note;
        Web.ConnectTo(new WithoutContent(new LocalWorld(App.DataFolder)));
        var isDone = false;
        new SyncGameConfigLogicProxy().StartSync(() => isDone = true);
        game.Step(seconds: 0.2f);
        NetworkNotices.RetryOffered -= Note;
        Assert.That(isDone, Is.False);

        Connection.Open();
        retry!();
        game.Step(seconds: 0.2f);
        Assert.That(isDone, Is.True);

        void Note(int code, Action again) => retry = again;
    }

    [Test]
    public void A_bundle_that_the_disk_has_no_room_for_is_used_all_the_same()
    {
        File.WriteAllText(Path.Combine(App.DataFolder, "Bundles"), "in the way");
        var news = AssetBundle.Pack([new("today", [1])]);
        var manifest = new AssetBundleManifest { bundles = { ["news"] = new BundleInfo { hash = Tessbind.Util.md5(news) } } };
        Web.ConnectTo(new Shelf(new()
        {
            ["Android"] = AssetBundle.Pack([new(AssetBundleManifest.AssetName, Encoding.UTF8.GetBytes(Json.Write(manifest)))]),
            ["news"] = news,
        }));

        AssetBundle? found = null;
        QBABManger.Instance.Initialize(
            "https://made.up/", () => QBABManger.Instance.GetAB("news", bundle => found = bundle, Assert.Fail), Assert.Fail);
        game.Step(seconds: 0.2f);
        Assert.That(found?.Names, Is.EqualTo(new[] { "today" }));
    }

    /// <summary>The game server answers, the content server is down.</summary>
    private sealed class WithoutContent(LocalWorld world) : DelegatingHandler(world)
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel) =>
            request.Method == HttpMethod.Get ? throw new HttpRequestException("The line is dead") : base.SendAsync(request, cancel);
    }

    private sealed class Shelf(Dictionary<string, byte[]> files) : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel) =>
            Task.FromResult(new HttpResponseMessage { Content = new ByteArrayContent(files[request.RequestUri!.Segments[^1]]) });
    }
}
