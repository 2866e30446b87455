using System.Text;
using KeepTheLamp.LocalServer;
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.LocalServer;

public sealed class ContentServerTests
{
    [Test]
    public void The_tables_arrive_as_they_lie_in_the_folder()
    {
        var server = new ContentServer(new ContentFolder(ContentFolder.Locate()));

        var known = AssetBundle.Open(server.Find("/content/Android/Android")!).Load(AssetBundleManifest.AssetName)!;
        var manifest = Json.Read<AssetBundleManifest>("Manifest", Encoding.UTF8.GetString(known));
        var tables = AssetBundle.Open(server.Find("/content/Android/gameconfigs")!);

        Assert.That(manifest.GetAssetBundleHash("gameconfigs"), Has.Length.EqualTo(32));
        Assert.That(Encoding.UTF8.GetString(tables.Load("Energy.json")!), Is.EqualTo(TestTables.Json("Energy")));
    }

    [TestCase("/content/Android/../../world.json")]
    [TestCase("/content/Tables/Energy.json")]
    public void Nothing_else_can_be_fetched(string path) =>
        Assert.That(new ContentServer(new ContentFolder(ContentFolder.Locate())).Find(path), Is.Null);
}
