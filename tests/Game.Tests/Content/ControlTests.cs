using KeepTheLamp.Tests.ScreenCheck;

namespace KeepTheLamp.Tests.Content;

/// <summary>Finds buttons and other controls that load without an error but would never answer the player.</summary>
public sealed class ControlTests : TableCheck
{
    /// <summary>An amber button of this height is the main one of its window. Lower ones stand in lists, and there are many.</summary>
    private const float MainHeight = 56;

    [Test]
    public void All_that_waits_for_a_finger_or_a_key_can_be_reached()
    {
        foreach (var (file, root) in TemplateTests.Roots)
            foreach (var part in root.GetComponentsBelow<Component>(inactiveToo: true))
                if (FaultOf(part, root) is { } fault) faults.Add($"{file} {part.SceneObject.Name}", $"{part.GetType().Name} {fault}");
    }

    [Test]
    public void The_main_button_of_every_window_shows_Enter()
    {
        var windows = TemplateTests.Roots.Where(template => ScreenState.IsScreen(template.File) && !template.File.StartsWith("Scenes/"));
        foreach (var (file, root) in windows)
        {
            // Several buttons of one name are equal choices, each with a key of its own.
            var main = root.GetComponentsBelow<Button>(inactiveToo: true).Where(IsMain).GroupBy(button => button.SceneObject.Name)
                .Where(same => same.Count() == 1).SelectMany(same => same).ToList();
            if (main.Count > 0 && !main.Exists(ShowsEnter))
                faults.Add($"{file} {main[0].SceneObject.Name}", "needs <Shortcut key=\"Enter\"/> and a KeyCap");
        }
    }

    private static bool IsMain(Button button) => button.SceneObject.Rect.Size.Y >= MainHeight
        && button.GetComponent<Image>()?.picture is { } picture && picture == Resources.Load<Picture>("Img/Ui/button_amber");

    // Offers open by themselves, so what they cost isn't paid with Enter, but with Z, X and C, and a revival with R.
    private static bool ShowsEnter(Button button) => button.GetComponent<Shortcut>() is { key: Key.Enter or Key.Z or Key.R }
        && button.SceneObject.GetComponentBelow<KeyCap>(inactiveToo: true) != null;

    private static string? FaultOf(Component part, SceneObject root) => part switch
    {
        Touchable or Tappable when !HasCollider(part.SceneObject) => "has no collider",
        Shortcut when !part.SceneObject.GetComponentsBelow<Graphic>(inactiveToo: true).Exists(graphic => graphic.isTouchable) =>
            "has nothing that a finger feels",
        KeyCap { fixedKey: Key.None } when part.SceneObject != root && part.SceneObject.GetComponentAbove<Shortcut>() == null =>
            "hangs on no Shortcut",
        TileMap { tiles: [] } or TileMap { columns: <= 0 } or TileMap { rows: <= 0 } => "needs tiles, columns and rows",
        _ => null,
    };

    private static bool HasCollider(SceneObject thing) => thing.GetComponent<Body>() != null
        ? thing.GetComponentBelow<Collider>(inactiveToo: true) != null
        : thing.GetComponent<Collider>() != null;
}
