/*
 * Checks how the game gets its tables and texts at the start, and how QBABManger keeps the bundles
 * they come in. The sync tests run SyncGameConfigLogicProxy and catch the retry it offers through
 * NetworkNotices. The bundle tests go through Fetch, which reads the manifest anew and then asks
 * for the bundle "news". Shelf plays the content server with a manifest that fits its bundle, and
 * Web.ConnectTo swaps servers in the middle of a test. Kept bundles lie in the folder "Bundles"
 * under App.DataFolder, which several tests inspect or damage.
 */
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
        Assert.That(QuillBoxFacade.I18N.GetText("Store_Title"), Is.EqualTo("Pretend payment"));

        // No frame passes before the assertion, so the callback has to run inside StartSync
        // itself.
        var again = false;
        new SyncGameConfigLogicProxy().StartSync(() => again = true);
        Assert.That(again, Is.True, "the second time costs nothing");
    }

    [Test]
    public void Without_tables_the_player_can_try_again()
    {
        LogWatch.Expect("get ab on error");
        Action? retry = null;
        NetworkNotices.RetryOffered.Add(Note);
        Web.ConnectTo(new WithoutContent(new LocalWorld()));
        var isDone = false;
        new SyncGameConfigLogicProxy().StartSync(() => isDone = true);
        game.Step(seconds: 0.2f);
        // Taken off before the assertions, since a failed one would end the test with the handler
        // still in the list.
        NetworkNotices.RetryOffered.Remove(Note);
        Assert.That(isDone, Is.False);

        // The line has to work before the retry runs. The retry carries on the first sync, so it
        // is the callback given to StartSync above that sets isDone.
        Connection.Open();
        retry!();
        game.Step(seconds: 0.2f);
        Assert.That(isDone, Is.True);

        void Note(int code, Action again) => retry = again;
    }

    [TestCase("Redesign.json", """{ "value": [{ "ID": 3 }, { "ID": 3 }] }""", TestName = "A table with a repeated id offers the retry")]
    [TestCase("I18N_EN_US.json", "{}", TestName = "A table without its section offers the retry")]
    public void Broken(string table, string text)
    {
        LogWatch.Expect("[QBAB]");
        var whole = AssetBundle.Open(PackagedTables.Bundle);
        // Packs the bundle again with one entry replaced, so that the sync fails on the content of
        // that table and not on a missing or unreadable bundle.
        var broken = AssetBundle.Pack(whole.Names.Select(name =>
            KeyValuePair.Create(name, name == table ? Encoding.UTF8.GetBytes(text) : whole.Load(name)!)));
        var (retries, isCovered, isDone) = (new List<Action>(), false, false);
        DelegateMgr.Instance.handleLoadingUI.Add(show => isCovered = show);
        NetworkNotices.RetryOffered.Add(Note);
        // The sync starts on the line from Open and moves to the shelf afterwards. What it sends
        // before StartSync returns still reaches the local world; the shelf knows just the
        // manifest and one bundle and throws for other names.
        new SyncGameConfigLogicProxy().StartSync(() => isDone = true);
        Web.ConnectTo(Shelf.With(PackagedTables.BundleName, broken));
        game.Step(seconds: 0.2f);

        // At the second try the bundle comes from the disk.
        retries.LastOrDefault()?.Invoke();
        game.Step(seconds: 0.2f);
        NetworkNotices.RetryOffered.Remove(Note);
        // Noted before the whole bundle is served: two retries offered, one for each try, the
        // loading cover lifted and the sync not done. The last retry must then finish it.
        var whileBroken = (retries.Count, isCovered, isDone);

        Web.ConnectTo(Shelf.With(PackagedTables.BundleName, PackagedTables.Bundle));
        retries.LastOrDefault()?.Invoke();
        game.Step(seconds: 0.2f);
        Assert.That((whileBroken, isDone), Is.EqualTo(((2, false, false), true)));

        void Note(int code, Action again) => retries.Add(again);
    }

    [Test]
    public void A_bundle_that_the_disk_has_no_room_for_is_used_all_the_same()
    {
        // A file takes the name of the folder, so the folder can't be made and nothing can be
        // kept.
        File.WriteAllText(Path.Combine(App.DataFolder, "Bundles"), "in the way");
        Web.ConnectTo(Shelf.With("news", AssetBundle.Pack([new("today", [1])])));

        Assert.That(Fetch()?.Names, Is.EqualTo(new[] { "today" }));
    }

    [Test]
    public void A_kept_bundle_that_is_lost_is_fetched_again([Values("cut", "garbled", "deleted")] string damage)
    {
        var news = AssetBundle.Pack([new("today", [1])]);
        Web.ConnectTo(Shelf.With("news", news));
        Fetch();
        var kept = Directory.GetFiles(Path.Combine(App.DataFolder, "Bundles")).Single();
        // "cut" drops the last nine bytes, while "garbled" keeps the length and makes every byte
        // zero, so comparing lengths alone would not notice it.
        if (damage == "deleted") File.Delete(kept);
        else File.WriteAllBytes(kept, damage == "cut" ? news[..^9] : new byte[news.Length]);

        // The second Fetch has to give the right content and also put the same bytes back under
        // the same file name.
        Assert.That(Fetch()?.Load("today"), Is.EqualTo(new byte[] { 1 }));
        Assert.That(File.ReadAllBytes(kept), Is.EqualTo(news));
    }

    [Test]
    public void What_the_server_no_longer_offers_leaves_the_disk()
    {
        // The two versions differ in one byte and so in their hash. The file of the first must go
        // when the manifest names the second.
        foreach (byte version in (byte[])[1, 2])
        {
            Web.ConnectTo(Shelf.With("news", AssetBundle.Pack([new("today", [version])])));
            Fetch();
        }

        Assert.That(Directory.GetFiles(Path.Combine(App.DataFolder, "Bundles")), Has.Length.EqualTo(1));
    }

    [Test]
    public void A_bundle_stays_open_until_it_is_unloaded_and_then_comes_from_the_disk()
    {
        Web.ConnectTo(Shelf.With("news", AssetBundle.Pack([new("today", [1])])));
        var got = new List<AssetBundle> { Fetch()! };

        // The callbacks fill the list without a frame in between. The second request shares the
        // open bundle; after UnloadAB the third gets a new object, hence true, true, false.
        QBABManger.Instance.GetAB("news", got.Add, Assert.Fail);
        QBABManger.Instance.UnloadAB("news");
        QBABManger.Instance.GetAB("news", got.Add, Assert.Fail);

        Assert.That(got.Select(bundle => bundle == got[0]), Is.EqualTo(new[] { true, true, false }));
    }

    /// <summary>
    /// Starts from the manifest each time, as a new run of the game would. Gives null if no bundle
    /// has come after 0.2 seconds; a reported failure fails the test.
    /// </summary>
    private AssetBundle? Fetch()
    {
        AssetBundle? found = null;
        QBABManger.Instance.Initialize(
            "https://made.up/", () => QBABManger.Instance.GetAB("news", bundle => found = bundle, Assert.Fail), Assert.Fail);
        game.Step(seconds: 0.2f);
        return found;
    }

    /// <summary>A world whose game server answers while its content server is down.</summary>
    private sealed class WithoutContent(LocalWorld world) : DelegatingHandler(world)
    {
        /// <summary>
        /// Content is fetched with GET, so the method is enough to tell it from requests to the
        /// game server.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel) =>
            request.Method == HttpMethod.Get ? throw new HttpRequestException("The line is dead") : base.SendAsync(request, cancel);
    }

    private sealed class Shelf(Dictionary<string, byte[]> files) : HttpMessageHandler
    {
        public static Shelf With(string name, byte[] bundle)
        {
            // The hash is taken from the very bytes served, so a changed bundle also changes the
            // manifest.
            var manifest = new AssetBundleManifest { bundles = { [name] = new BundleInfo { hash = Tessbind.Util.md5(bundle) } } };
            return new Shelf(new()
            {
                ["Android"] = AssetBundle.Pack([new(AssetBundleManifest.AssetName, Encoding.UTF8.GetBytes(Json.Write(manifest)))]),
                [name] = bundle,
            });
        }

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel) =>
            Task.FromResult(new HttpResponseMessage { Content = new ByteArrayContent(files[request.RequestUri!.Segments[^1]]) });
    }
}
