/*
 * Checks that a second lock on a folder waits for the first to be released, and that it gives up
 * and reports the other holder if that doesn't happen.
 */
namespace KeepTheLamp.Desktop.Tests;

public sealed class FolderLockTests
{
    private readonly string folder = Directory.CreateTempSubdirectory().FullName;

    [OneTimeTearDown]
    public void Remove() => Directory.Delete(folder, recursive: true);

    [Test]
    public void The_game_starts_once_the_one_before_has_ended()
    {
        var before = new FolderLock(folder);
        // Runs on another thread, since the constructor blocks while the folder is held, and for
        // longer than the second tested below.
        var next = Task.Run(() => new FolderLock(folder));
        Assert.That(next.Wait(TimeSpan.FromSeconds(1)), Is.False);

        before.Dispose();
        using var folderLock = next.Result;

        Assert.That(folderLock.IsHeldByAnother, Is.False);
    }

    [Test]
    public void A_second_game_hears_that_one_is_running()
    {
        using var running = new FolderLock(folder);
        using var second = new FolderLock(folder);
        Assert.That((running.IsHeldByAnother, second.IsHeldByAnother), Is.EqualTo((false, true)));
    }
}
