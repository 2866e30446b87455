namespace KeepTheLamp.Tests.Content;

/// <summary>What loads without a complaint and would yet never answer the player.</summary>
public sealed class ControlTests : TableCheck
{
    [Test]
    public void All_that_waits_for_a_finger_or_a_key_can_be_reached()
    {
        foreach (var (file, root) in TemplateTests.Roots)
            foreach (var part in root.GetComponentsBelow<Component>(inactiveToo: true))
                if (FaultOf(part, root) is { } fault) faults.Add($"{file} {part.SceneObject.Name}", $"{part.GetType().Name} {fault}");
    }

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
