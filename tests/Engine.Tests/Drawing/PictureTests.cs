/*
 * Loads a faulty SVG next to a sound one and checks that the log names the file and line of the
 * fault, that the faulty picture comes back as null, and that the sound one still loads.
 */
namespace KeepTheLamp.Engine.Tests.Drawing;

public sealed class PictureTests
{
    [TestCase("<svg viewBox='0 0 10 10'>\n<path d='M0 0H10\n</svg>", 3, TestName = "An attribute that is never closed")]
    [TestCase("<svg viewBox='0 0 10 10'>\n<path d='M0 0 L3 Q'/>\n</svg>", 2, TestName = "An outline that breaks off")]
    [TestCase("<svg/>", 1, TestName = "A picture without measures")]
    [TestCase("<svg viewBox='0 0 9 9'>\n<image href='file:///home/photo.png'/></svg>", 2, TestName = "A picture that names a file")]
    [TestCase("<svg viewBox='0 0 9 9' xmlns:x='x'>\n<use x:href='https://far.away/#a'/></svg>", 2,
        TestName = "A picture that names an address")]
    [TestCase("<svg viewBox='0 0 9 9' fill='URL( other.svg#a)'/>", 1, TestName = "A paint from another file")]
    [TestCase("<svg viewBox='0 0 9 9'>\n<style>@import 'https://far.away/';</style></svg>", 2, TestName = "A style sheet")]
    public void A_broken_picture_is_named_with_its_line(string svg, int line)
    {
        using var content = new ContentFixture(("Img/Broken.svg", svg), ("Img/Whole.svg", "<svg viewBox='0 0 10 10'/>"));
        // It must listen before the pictures are loaded, or it would miss the message.
        using var log = new HeardLog();
        var (broken, whole) = (Resources.Load<Picture>("Img/Broken"), Resources.Load<Picture>("Img/Whole"));

        Assert.That(log.Texts, Has.One.StartsWith($"Img/Broken.svg, line {line}:"));
        Assert.That(broken, Is.Null);
        Assert.That(whole, Is.Not.Null);
    }
}
