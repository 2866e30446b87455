namespace KeepTheLamp;

/// <summary>Lets a button turn day into night and back.</summary>
public sealed class ChangeDayNightBtn : Component
{
    public Color dayColor;
    public Color nightColor;
    public bool isDayColor;
    public CameraLight lightCamera;

    public void OnClickChangeDayNight()
    {
        isDayColor = !isDayColor;
        lightCamera.ambient = isDayColor ? dayColor : nightColor;
    }
}
