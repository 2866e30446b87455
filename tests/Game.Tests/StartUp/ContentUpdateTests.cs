using System.IO.Pipelines;
using System.Net;
using System.Security.Cryptography;
using System.Text;
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tessbind;

namespace KeepTheLamp.Tests.StartUp;

/// <summary>Starts of the game up to the title, with a content server that has an update.</summary>
public sealed class ContentUpdateTests : PlayedTest
{
    private const string Ask = "Update/Ask";
    private const string Failed = "Update/Failed";

    private readonly ECDsa publisher = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    private Publisher server;

    [SetUp]
    public void Begin()
    {
        server = new Publisher(new LocalWorld());
        Connect();
    }

    [OneTimeTearDown]
    public void ForgetPublisher() => publisher.Dispose();

    [Test]
    public void Only_what_is_missing_or_has_changed_is_fetched_and_the_next_start_asks_nothing()
    {
        Write("AndroidRes/same", "same");
        Write("AndroidRes/changed", "old");
        Publish(("AndroidRes/same", "same"), ("AndroidRes/changed", "new"), ("AndroidRes/missing", "here"));
        Start();
        Assert.That(server.Fetched, Is.Empty, "the player is asked first");
        Tap(Ask, "OkBtn");

        Assert.That(Scenes.Current, Is.EqualTo("Welcome"));
        Assert.That(server.Fetched, Is.EqualTo(new[] { "AndroidRes/changed", "AndroidRes/missing" }));
        Assert.That((Read("AndroidRes/changed"), Read("AndroidRes/missing")), Is.EqualTo(("new", "here")));

        game.Restart();
        Connect();
        Start();
        Assert.That((Scenes.Current, server.Fetched.Count), Is.EqualTo(("Welcome", 2)));
    }

    [Test]
    public void Whoever_wants_nothing_new_plays_with_what_is_there()
    {
        Publish(("AndroidRes/lamp", "new"));
        Start();
        Mixer.Clear();
        game.Tap(Ask + "/CancelBtn");
        Assert.That(Mixer.Count, Is.EqualTo(1), "the tap is heard");
        game.Step(0.5f);
        Assert.That((Scenes.Current, server.Fetched.Count), Is.EqualTo(("Welcome", 0)));
    }

    [Test]
    public void A_file_that_is_not_what_the_list_says_is_not_written_and_can_be_fetched_again()
    {
        Publish(("AndroidRes/first", "1"), ("AndroidRes/second", "2"), ("AndroidRes/third", "3"));
        var whole = server.Files["AndroidRes/second"];
        server.Files["AndroidRes/second"] = "something else"u8.ToArray();
        Start();
        Tap(Ask, "OkBtn");
        Assert.That(game.Find<Text>(Failed + "/Msg").text, Does.Contain("second"));
        Assert.That(File.Exists(Util.DataPath + "AndroidRes/second"), Is.False);

        server.Files["AndroidRes/second"] = whole;
        Tap(Failed, "OkBtn");
        Assert.That(Scenes.Current, Is.EqualTo("Welcome"));
        Assert.That(server.Fetched.Count(file => file == "AndroidRes/first"), Is.EqualTo(1), "what had come stays");
    }

    [TestCase("no archive", TestName = "Scripts that are no archive keep nobody from playing")]
    [TestCase("PK\u0005\u0006\0\0\0\0\u0001\0\u0001\0\0\0\0\0\0\0\0\0\0\0", TestName = "Nor does an archive whose list of entries is lost")]
    public void BrokenScripts(string bundle)
    {
        LogWatch.Expect("doesn't count");
        Install(1, ("AndroidRes/gamelua", bundle));
        Start();

        Assert.That(Scenes.Current, Is.EqualTo("Welcome"));
    }

    [Test]
    public void A_server_that_says_nothing_is_left_alone_after_five_seconds()
    {
        server.IsSilent = true;
        Start();
        game.Step(5.5f);

        Assert.That(Scenes.Current, Is.EqualTo("Welcome"));
    }

    [Test]
    public void An_update_that_breaks_off_can_be_left()
    {
        Publish(("AndroidRes/lamp", "new"));
        server.Files.Remove("AndroidRes/lamp");
        Start();
        Tap(Ask, "OkBtn");
        Tap(Failed, "CancelBtn");
        Assert.That(Scenes.Current, Is.EqualTo("Welcome"));
    }

    [Test]
    public void The_update_before_stays_whole_until_all_of_the_next_has_come()
    {
        Install(1, ("AndroidRes/first", "old 1"), ("AndroidRes/second", "old 2"));
        Publish($"update 2 for {App.Version}", ("AndroidRes/first", "new 1"), ("AndroidRes/second", "new 2"));
        server.Files.Remove("AndroidRes/second", out var second);
        Start();
        Tap(Ask, "OkBtn");
        Assert.That(InForce, Is.EqualTo(new[] { "old 1", "old 2" }));

        server.Files["AndroidRes/second"] = second!;
        Tap(Failed, "OkBtn");
        Assert.That(InForce, Is.EqualTo(new[] { "new 1", "new 2" }));
    }

    [Test]
    public void A_game_that_ended_while_one_update_made_way_for_the_next_still_has_one()
    {
        Install(1, ("AndroidRes/lamp", "lit"));
        Directory.Move(Util.DataPath, Util.DataPath.TrimEnd('/') + ".before");
        server.Files.Clear();
        Start();

        Assert.That(InForce, Is.EqualTo(new[] { "lit" }));
    }

    [TestCase("update 1 for {0}", false, TestName = "An older list is passed over")]
    [TestCase("update 3 for {0}.1", true, TestName = "The list of another version is passed over")]
    [TestCase("", true, TestName = "A list that doesn't say what it is for is passed over")]
    public void Replayed(string heading, bool isComplainedOf)
    {
        if (isComplainedOf) LogWatch.Expect("doesn't begin with");
        Install(2, ("AndroidRes/lamp", "mended"));
        Publish(heading.Replace("{0}", App.Version), ("AndroidRes/lamp", "faulty"));
        Start();

        Assert.That((Scenes.Current, InForce.Single()), Is.EqualTo(("Welcome", "mended")));
    }

    [TestCase(AppConst.FileName)]
    [TestCase(AppConst.SignatureName)]
    public void A_damaged_list_is_fetched_again_without_a_question(string damaged)
    {
        Install(1, ("AndroidRes/lamp", "lit"));
        Write(damaged, "garbled");
        Start();

        Assert.That((Scenes.Current, InForce.Single(), server.Fetched.Count), Is.EqualTo(("Welcome", "lit", 0)));
    }

    [Test]
    public void The_bar_shows_how_much_of_a_file_has_come()
    {
        SynchronizationContext.SetSynchronizationContext(null);
        var line = new Pipe(new PipeOptions(readerScheduler: PipeScheduler.Inline, useSynchronizationContext: false));
        Publish(("AndroidRes/gamelua", "12345678"));
        server.Slow = new StreamContent(line.Reader.AsStream()) { Headers = { ContentLength = 8 } };
        Start();
        Tap(Ask, "OkBtn");

        line.Writer.AsStream().Write("1"u8);
        game.Step(0.1f);

        var panel = game.Find<StartUpPanel>("Update");
        Assert.That(panel.updateProgress.text, Does.Contain("gamelua 12.5%"));
        Assert.That(panel.progressImg.fillAmount, Is.EqualTo(0.125f));
    }

    [TestCase("../outside")]
    [TestCase("AndroidRes/../../../outside")]
    [TestCase("/tmp/outside")]
    [TestCase(@"..\outside")]
    [TestCase("C:/outside")]
    public void A_path_that_leads_out_of_the_folder_is_never_fetched(string path)
    {
        Publish((path, "evil"), ("AndroidRes/lamp", "good"));
        Start();
        Tap(Ask, "OkBtn");

        Assert.That(server.Fetched, Is.EqualTo(new[] { "AndroidRes/lamp" }));
        Assert.That(Directory.GetFiles(App.DataFolder, "*outside*", SearchOption.AllDirectories), Is.Empty);
    }

    [TestCase("a list of somebody else")]
    [TestCase("a list without a signature")]
    [TestCase("a signature that is none")]
    [TestCase("a key that is none")]
    [TestCase("no server")]
    public void Without_a_list_to_trust_the_game_starts_as_it_is(string what)
    {
        using var stranger = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        Publish(("AndroidRes/lamp", "new"));
        var list = server.Files[AppConst.FileName];
        switch (what)
        {
            case "a list of somebody else": Sign(stranger, list); break;
            case "a list without a signature": server.Files.Remove(AppConst.SignatureName); break;
            case "a signature that is none": server.Files[AppConst.SignatureName] = "signed"u8.ToArray(); break;
            case "a key that is none": Settings.Current.ContentKey = "key"; break;
            case "no server": server.Files.Clear(); break;
        }
        if (what is not ("no server" or "a list without a signature")) LogWatch.Expect("is not signed");
        if (what == "a key that is none") LogWatch.Expect("is no public key");
        Start();
        Assert.That((Scenes.Current, server.Fetched.Count), Is.EqualTo(("Welcome", 0)));
    }

    private void Connect()
    {
        Settings.Current = new Settings { ContentServer = Publisher.Address, ContentKey = publisher.ExportSubjectPublicKeyInfoPem() };
        Connection.Open();
        GameSDK.Host = new LocalHost((LocalWorld)server.InnerHandler!);
        Web.ConnectTo(server);
    }

    private static void Write(string path, string text)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Util.DataPath + path)!);
        File.WriteAllText(Util.DataPath + path, text);
    }

    private static string Read(string path) => File.ReadAllText(Util.DataPath + path);

    private void Publish(params (string Path, string Text)[] files) => Publish($"update 1 for {App.Version}", files);

    private void Publish(string heading, params (string Path, string Text)[] files)
    {
        foreach (var (path, text) in files) server.Files[path] = Encoding.UTF8.GetBytes(text);
        var lines = files.Select(file => $"{file.Path}|{Util.md5(file.Text)}").Prepend(heading);
        Sign(publisher, Encoding.UTF8.GetBytes(string.Join("\r\n", lines)));
    }

    private void Install(int number, params (string Path, string Text)[] files)
    {
        Publish($"update {number} for {App.Version}", files);
        Start();
        Tap(Ask, "OkBtn");
        game.Restart();
        Connect();
        server.Fetched.Clear();
    }

    /// <summary>The files of the last complete update on the disk, with their content.</summary>
    private static IEnumerable<string> InForce =>
        from file in UpdateList.Open(
            File.ReadAllBytes(Util.DataPath + AppConst.FileName), File.ReadAllBytes(Util.DataPath + AppConst.SignatureName))!.Files
        where file.Matches(File.ReadAllBytes(Util.DataPath + file.Path))
        select Read(file.Path);

    private void Sign(ECDsa signer, byte[] list)
    {
        server.Files[AppConst.FileName] = list;
        server.Files[AppConst.SignatureName] = signer.SignData(list, HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence);
    }

    private void Start()
    {
        game.GoTo("StartUp");
        game.Step(0.5f);
    }

    private void Tap(string panel, string button)
    {
        game.Tap($"{panel}/{button}");
        game.Step(0.5f);
    }

    private sealed class Publisher(LocalWorld world) : DelegatingHandler(world)
    {
        public const string Address = "https://updates.invalid/AssetBundlesAndroid";

        private static readonly string[] lists = [AppConst.FileName, AppConst.SignatureName, "desc.txt"];

        public Dictionary<string, byte[]> Files { get; } = [];

        public List<string> Fetched { get; } = [];

        /// <summary>If set, the server sends this in place of the files of the update.</summary>
        public HttpContent? Slow { get; set; }

        public bool IsSilent { get; set; }

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
        {
            var address = request.RequestUri!.AbsoluteUri;
            if (!address.StartsWith(Address)) return base.SendAsync(request, cancel);
            if (IsSilent) return new TaskCompletionSource<HttpResponseMessage>().Task.WaitAsync(cancel);

            var path = address[$"{Address}{App.Version}/".Length..];
            if (!lists.Contains(path)) Fetched.Add(path);
            return Task.FromResult(Files.TryGetValue(path, out var file)
                ? new HttpResponseMessage { Content = (lists.Contains(path) ? null : Slow) ?? new ByteArrayContent(file) }
                : new HttpResponseMessage(HttpStatusCode.NotFound));
        }
    }
}
