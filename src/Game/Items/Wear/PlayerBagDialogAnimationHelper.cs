namespace KeepTheLamp;

/// <summary>Slides the two panels of the bag dialog in and out: the bag, and the list of what fits a slot.</summary>
public sealed class PlayerBagDialogAnimationHelper(Transform inventory, Transform changeWear, Transform parking)
{
    private const float Seconds = 0.3f;
    private const float ParkedScale = 0.6f;

    /// <summary>Shows the bag without an animation, when the dialog opens.</summary>
    public void ShowInventory() => Snap(inventory, changeWear);

    public void SwithToWearPanel() => Slide(inventory, changeWear);

    public void SwitchToInventoryPanel() => Slide(changeWear, inventory);

    private void Snap(Transform shown, Transform parked)
    {
        shown.KillTweens();
        parked.KillTweens();
        (shown.LocalPosition, shown.LocalScale) = (Vector2.Zero, Vector2.One);
        (parked.LocalPosition, parked.LocalScale) = (parking.LocalPosition, new Vector2(ParkedScale));
        shown.SceneObject.SetActive(true);
        parked.SceneObject.SetActive(false);
    }

    private void Slide(Transform leaving, Transform coming)
    {
        Snap(leaving, coming);
        coming.SceneObject.SetActive(true);
        coming.TweenLocalPosition(Vector2.Zero, Seconds).Unscaled();
        coming.TweenScale(1, Seconds).Unscaled();
        leaving.TweenLocalPosition(parking.LocalPosition, Seconds).Unscaled();
        leaving.TweenScale(ParkedScale, Seconds).Unscaled().Then(() => leaving.SceneObject.SetActive(false));
    }
}
