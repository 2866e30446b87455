namespace KeepTheLamp.Tests;

/// <summary>No test sees what somebody has played on this machine, or leaves anything behind.</summary>
[SetUpFixture]
public sealed class EmptyMachine
{
    [OneTimeSetUp]
    public void TakeFolder() => App.DataFolder = Directory.CreateTempSubdirectory().FullName;

    [OneTimeTearDown]
    public void RemoveFolder() => Directory.Delete(App.DataFolder, recursive: true);
}
