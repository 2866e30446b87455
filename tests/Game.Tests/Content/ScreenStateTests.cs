/*
 * Passes when ScreenState.FindGaps yields nothing; otherwise the gaps, one per line, are the
 * failure message.
 */
using KeepTheLamp.Tests.ScreenCheck;

namespace KeepTheLamp.Tests.Content;

public sealed class ScreenStateTests
{
    [Test]
    public void Every_screen_dialog_and_scene_has_a_state() => Assert.That(string.Join('\n', ScreenState.FindGaps()), Is.Empty);
}
