namespace KeepTheLamp;

/// <summary>Its first child covers a button until the store is ready to sell.</summary>
public sealed class IAPLoadingCover : Component
{
    public void Refresh() => SceneObject.Children[0].SetActive(!GamePurchaseFacade.instance.isInitialized);

    protected override void OnStart() => Refresh();
}
