namespace KeepTheLamp;

/// <summary>Makes one unit of the world one pixel, with (0, 0) in the lower left corner.</summary>
public sealed class QBFixCamera : Component
{
    public FixType fixType;

    private Camera? camera;

    /// <summary>Which size of the view is kept. Only the first value changes anything.</summary>
    public enum FixType { FIX_HEIGHT, FIX_WIDTH, FIX_WIDTH_AND_HEIGHT }

    public void DoFixCameraLogic(int width, int height)
    {
        if (!TryToInitCamera() || fixType != FixType.FIX_HEIGHT) return;

        camera!.size = height / 2;
        camera.Transform.Position = new Vector2(width, height) * 0.5f;
    }

    protected override void OnStart()
    {
        DoFixCameraLogic((int)App.ScreenSize.X, (int)App.ScreenSize.Y);
        Destroy();
    }

    private bool TryToInitCamera()
    {
        camera = GetComponent<Camera>();
        if (camera != null) return true;

        Log.Error($"QBFixCamera must sit on an object with a camera, but \"{SceneObject.Name}\" has none.");
        return false;
    }
}
