namespace KeepTheLamp.Tests;

/// <summary>Lets each test begin in an empty folder: no test sees the saved games of this machine, or leaves anything behind.</summary>
[SetUpFixture]
public sealed class EmptyMachine
{
    [OneTimeSetUp]
    public void TakeFolder() => App.DataFolder = Directory.CreateTempSubdirectory().FullName;

    [OneTimeTearDown]
    public void RemoveFolder() => Directory.Delete(App.DataFolder, recursive: true);
}
