namespace KeepTheLamp;

/// <summary>Covers a button with its first child until the store can sell.</summary>
public sealed class IAPLoadingCover : Component
{
    public void Refresh() => SceneObject.Children[0].SetActive(!GamePurchaseFacade.instance.isInitialized);

    protected override void OnStart() => Refresh();
}
