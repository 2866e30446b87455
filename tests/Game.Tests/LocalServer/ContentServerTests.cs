using KeepTheLamp.LocalServer;

namespace KeepTheLamp.Tests.LocalServer;

public sealed class ContentServerTests
{
    [TestCase("/content/Android/../../world.json")]
    [TestCase("/content/Tables/Energy.json")]
    public void Nothing_but_the_bundles_can_be_fetched(string path) => Assert.That(ContentServer.Find(path), Is.Null);
}
