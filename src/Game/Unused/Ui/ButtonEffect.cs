/*
 * Answers a press by tinting the two images and scaling ScaleObject to 1.1, and a release by going
 * back to the normal colour and to 1. Both go through Show, where the colour changes at once and
 * the scale takes 0.1 seconds. The images and Plate may be missing, but ScaleObject is needed
 * while UseScale is true.
 */
namespace KeepTheLamp;

/// <summary>Lets a button swell and darken while it is pressed.</summary>
public sealed class ButtonEffect : Component, IPointerDown, IPointerUp
{
    public SceneObject? Plate;
    public Transform ScaleObject;
    public Image? bgImg;
    public Image? iconImg;
    public bool UseScale = true;
    public Color normalColor = Color.White;
    public Color pressedColor = new(0.6792453f, 0.6792453f, 0.6792453f);

    public void OnPointerDown(PointerEvent pointer) => Show(1.1f, pressedColor);

    public void OnPointerUp(PointerEvent pointer) => Show(1, normalColor);

    protected override void OnActive()
    {
        if (Plate != null) Plate.SetActive(false);
    }

    private void Show(float scale, Color color)
    {
        if (Plate != null) Plate.SetActive(false);
        if (bgImg != null) bgImg.color = color;
        if (iconImg != null) iconImg.color = color;
        if (!UseScale) return;
        // A quick release can come before the swelling has ended. Stopping that tween first keeps
        // two of them from pulling the scale towards 1.1 and 1 together.
        ScaleObject.KillTweens();
        ScaleObject.TweenScale(scale, 0.1f);
    }
}
