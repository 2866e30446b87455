namespace KeepTheLamp;

/// <summary>A lamp: on, off or broken for good.</summary>
public sealed class GameLightImg : Component
{
    public Picture BrokenImg;
    public Picture OffImg;
    public Picture OnImg;
    public bool isAlwaysOn;

    /// <summary>The cone of light. It is the first child, unless the template names another one.</summary>
    public SceneObject? lightSource;

    private bool isBroken;

    public void Interactive(bool isOn)
    {
        if (!isBroken && !isAlwaysOn) Show(isOn ? OnImg : OffImg, isOn);
    }

    public void SetToBroken()
    {
        isBroken = true;
        Show(BrokenImg, shines: false);
    }

    protected override void OnCreate()
    {
        if (lightSource == null && SceneObject.Children is [var first, ..]) lightSource = first;
        if (isAlwaysOn) Show(OnImg, shines: true);
    }

    private void Show(Picture picture, bool shines)
    {
        var shade = GetComponent<Sprite>()!;
        (shade.image, shade.ambient) = (picture, shines ? 0 : 1);
        if (lightSource != null) lightSource.SetActive(shines);
    }
}
