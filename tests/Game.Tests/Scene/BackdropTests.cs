/*
 * Looks for gaps in the scenery at the outermost places of two buildings, with the camera at its
 * nearest and farthest zoom. Each view is captured twice, before a white and before a red
 * background; if a single pixel differs, the background shows through.
 */
namespace KeepTheLamp.Tests.Scene;

public sealed class BackdropTests
{
    private const float FarthestZoom = 7.5f;

    [TestCase(240, 180, "CarPark_2")]
    [TestCase(420, 180, "Apartment_2")]
    public void Wherever_the_camera_looks_there_is_scenery(int width, int height, string kind)
    {
        using var game = new LoggedInGame(width: width, height: height);
        game.NewRun().EnterBuilding(kind);
        var (camera, building) = (Camera.Main!, Current.Building!);
        // Otherwise the step below could pull the camera back to the hero.
        camera.GetComponent<CameraFollow>()!.enabled = false;
        // Ten units beyond the end of the building, and down to its deepest basement.
        var lowest = SceneMgr.Instance.StartPos + new Vector2(-10, -building.tileBasementNum * GlobalConfig.SCENE_ROOM_HEIGHT);
        var highest = SceneMgr.Instance.EndPos + new Vector2(10, building.tileYNum * GlobalConfig.SCENE_ROOM_HEIGHT);

        foreach (var size in new[] { GameVariable.CameraMinSize, FarthestZoom })
        {
            foreach (var place in new[] { lowest, highest })
            {
                (camera.size, camera.Transform.Position) = (size, place);
                game.Step();

                Assert.That(Before(Color.White).SequenceEqual(Before(Color.Parse("#ff0000"))), $"A gap at {place}, size {size}");
            }
        }

        byte[] Before(Color background)
        {
            camera.background = background;
            return Screen.Capture();
        }
    }
}
