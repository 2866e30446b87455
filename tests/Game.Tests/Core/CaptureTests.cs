/*
 * Asks Tools for screenshots in a small 320 by 180 game and checks, after one step, which
 * callbacks ran and what was stored.
 */
using SkiaSharp;

namespace KeepTheLamp.Tests.Core;

public sealed class CaptureTests
{
    [Test]
    public void Two_wishes_at_once_give_one_picture_of_the_whole_screen()
    {
        using var game = new TestGame(320, 180);
        var told = new List<string>();

        Tools.Instance.ShareImage(() => told.Add("first"));
        Tools.Instance.ShareImage(() => told.Add("second"));
        game.Step(0.1f);

        // The second wish came while the first was pending, so its callback is not called.
        Assert.That(told, Is.EqualTo(new[] { "first" }));
        using var picture = SKBitmap.Decode(Tools.imagePath);
        Assert.That((picture.Width, picture.Height), Is.EqualTo((320, 180)));
    }

    [Test]
    public void A_picture_that_cannot_be_written_is_not_announced_and_does_not_block_the_next()
    {
        using var game = new TestGame(320, 180);
        var told = 0;
        // A plain file under the folder's name keeps the folder from being created, so the picture
        // has nowhere to go.
        File.WriteAllText(App.CacheFolder, "A file is in the way.");
        Tools.Instance.ShareImage(() => told++);
        game.Step(0.1f);
        Assert.That(told, Is.Zero);

        File.Delete(App.CacheFolder);
        Tools.Instance.ShareImage(() => told++);
        game.Step(0.1f);
        Assert.That(told, Is.EqualTo(1));
    }
}
