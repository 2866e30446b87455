/*
 * Tests how delivered updates replace content and run scripts. Deliver packs bundles, writes them
 * below Util.DataPath with a list of digests and a signature, and lets ResourceManager.Initialize
 * read it all. The tests then load objects, scenes or scripts and see whether the new or the old
 * version comes. The signature is checked with the key in Settings.Current, so Begin sets that
 * before anything is delivered.
 */
using System.Security.Cryptography;
using System.Text;
using KeepTheLamp.Tessbind;

namespace KeepTheLamp.Tests.Core.Tessbind;

public sealed class ResourceManagerTests : PlayedTest
{
    /// <summary>
    /// Made once for the whole fixture. The game gets the public half as ContentKey, the private
    /// half signs the lists.
    /// </summary>
    private readonly ECDsa publisher = ECDsa.Create(ECCurve.NamedCurves.nistP256);
    private ContentFixture content;
    private HeardLog log;

    [SetUp]
    public void Begin()
    {
        content = new ContentFixture(("Props/Lamp.xml", """<Object name="Old lamp"/>"""), ("Scenes/Attic.xml", "<Scene/>"));
        log = new HeardLog();
        Settings.Current = new Settings { ContentKey = publisher.ExportSubjectPublicKeyInfoPem() };
    }

    [TearDown]
    public void End()
    {
        log.Dispose();
        content.Dispose();
    }

    [OneTimeTearDown]
    public void ForgetPublisher() => publisher.Dispose();

    [Test]
    public void What_an_update_brings_wins_over_what_came_with_the_game()
    {
        // A bundle's name is the content path in small letters with an underscore for the slash:
        // "Props/Lamp" is looked for in props_lamp.
        Deliver(("props_lamp", "Lamp.xml", """<Object name="New lamp"/>"""),
            ("scenes_attic", "Attic.xml", """<Scene><Object name="Trunk"/></Scene>"""));

        Assert.That(Resources.Load<ObjectTemplate>("Props/Lamp")!.Root.Name, Is.EqualTo("New lamp"));
        game.GoTo("Attic");
        Assert.That(game.Find("Trunk"), Is.Not.Null);
    }

    [Test]
    public void Its_scripts_put_the_game_right()
    {
        Deliver(("gamelua", "clock.lua", """hotfix("Tools", "GetTimeFormat", function() return "noon" end)"""));

        // Initialize alone doesn't run scripts; this call does, so it has to come after the
        // delivery.
        ResourceManager.Instance.LoadLuaFile();

        Assert.That(Tools.Instance.GetTimeFormat(0), Is.EqualTo("noon"));
    }

    [Test]
    public void A_list_of_somebody_else_counts_for_nothing()
    {
        // A valid signature, but by a key other than the one in ContentKey. The script must not
        // run, so 0 seconds still read "00:00:00".
        using var stranger = ECDsa.Create(ECCurve.NamedCurves.nistP256);
        Deliver(stranger, ("gamelua", "clock.lua", """hotfix("Tools", "GetTimeFormat", function() return "noon" end)"""));

        ResourceManager.Instance.LoadLuaFile();

        Assert.That(Tools.Instance.GetTimeFormat(0), Is.EqualTo("00:00:00"));
        Assert.That(log.Errors.Single(), Does.Contain("not signed"));
    }

    [Test]
    public void A_damaged_file_leaves_the_old_one_in_its_place()
    {
        LogWatch.Expect("is damaged");
        Deliver(("props_lamp", "Lamp.xml", """<Object name="New lamp"/>"""));
        // One more byte and the digest in the list no longer matches. Deliver has already read the
        // good file, so Initialize must run again to notice.
        File.AppendAllText(Util.DataPath + "AndroidRes/props_lamp", "!");
        ResourceManager.Instance.Initialize();

        Assert.That(Resources.Load<ObjectTemplate>("Props/Lamp")!.Root.Name, Is.EqualTo("Old lamp"));
    }

    [TestCase("../saves/save")]
    [TestCase("/etc/passwd")]
    [TestCase(@"..\save")]
    [TestCase("C:/save")]
    [TestCase("no digest")]
    public void Lines_that_lead_out_of_the_folder_or_nowhere_are_passed_over(string path)
    {
        // Below the heading stand the bad line, an empty one and a good one. The path "no digest"
        // gets no bar at all. From the good line only path and digest are kept; "more" and the
        // carriage return fall away.
        var text = Encoding.UTF8.GetBytes(
            $"update 1 for {App.Version}\n{path}{(path == "no digest" ? "" : "|00")}\r\n\nAndroidRes/lamp|11|more\r\n");

        // Signed correctly, so that it is the single line that gets refused and not the whole
        // list.
        var list = UpdateList.Open(text, publisher.SignData(text, HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence))!;

        Assert.That(list.Files, Is.EqualTo(new[] { new UpdateFile("AndroidRes/lamp", "11") }));
    }

    private void Deliver(params (string Bundle, string Asset, string Text)[] files) => Deliver(publisher, files);

    private static void Deliver(ECDsa signer, params (string Bundle, string Asset, string Text)[] files)
    {
        Directory.CreateDirectory(Util.DataPath + "AndroidRes");
        var list = $"update 1 for {App.Version}\n";
        foreach (var (bundle, asset, text) in files)
        {
            var bytes = AssetBundle.Pack([KeyValuePair.Create(asset, Encoding.UTF8.GetBytes(text))]);
            File.WriteAllBytes(Util.DataPath + "AndroidRes/" + bundle, bytes);
            // The digest is taken over the packed bytes, just as they lie on the disk, and not
            // over the text inside.
            list += $"AndroidRes/{bundle}|{Util.md5(bytes)}\n";
        }
        File.WriteAllText(Util.DataPath + AppConst.FileName, list);
        // WriteAllText writes UTF-8 without a byte order mark, so the signed bytes are the same as
        // those in the list file.
        File.WriteAllBytes(
            Util.DataPath + AppConst.SignatureName,
            signer.SignData(Encoding.UTF8.GetBytes(list), HashAlgorithmName.SHA256, DSASignatureFormat.Rfc3279DerSequence));
        // Comes last, because bundles, list and signature all have to be there when it reads them.
        ResourceManager.Instance.Initialize();
    }
}
