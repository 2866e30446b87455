namespace KeepTheLamp.Tests.Hud;

public sealed class WindowShapeTests
{
    [TestCase(1280, 720)]
    [TestCase(1280, 800)]
    [TestCase(1024, 768)]
    [TestCase(1680, 720)]
    public void Every_control_is_in_the_window_and_lies_on_no_other(int width, int height)
    {
        using var game = new LoggedInGame(width: width, height: height);
        game.NewRun().Equipped().EnterWithHud();
        var canvas = game.Find("SurvivalHud/Canvas");
        var parts = game.Find("Controls/Top").Children.Concat(game.Find("Controls/Bottom").Children)
            .Where(part => part.IsActive && part.Name is not ("InterphoneTips" or "Clock" or "Shade"))
            .Select(part => (part.Name, Area: Canvases.AreaIn(canvas.Rect, part.Rect))).ToList();

        foreach (var (name, area) in parts)
        {
            Assert.That(
                canvas.Rect.LocalArea.Contains(area.Min + Vector2.One) && canvas.Rect.LocalArea.Contains(area.Max - Vector2.One), name);
            Assert.That(parts.Where(other => other.Name != name && Overlap(other.Area, area)), Is.Empty, name);
        }
    }

    private static bool Overlap(Area a, Area b) => Vector2.Min(a.Max, b.Max) - Vector2.Max(a.Min, b.Min) is { X: > 0, Y: > 0 };
}
