/*
 * Loads each file that Resources lists for ExternalTree while a HeardLog listens, and turns each
 * distinct error heard into a fault under "Tree".
 */
namespace KeepTheLamp.Tests.Content;

public sealed class TreeTests : TableCheck
{
    [Test]
    public void All_trees_load_without_a_complaint()
    {
        ComponentTypes.Add(typeof(GlobalConfig).Assembly);
        Resources.Folder = new ContentFolder(ContentFolder.Locate());
        using var log = new HeardLog();
        foreach (var path in Resources.PathsOf(typeof(ExternalTree))) Resources.Load<ExternalTree>(path);
        foreach (var error in log.Errors.Distinct()) faults.Add("Tree", error);
    }
}
