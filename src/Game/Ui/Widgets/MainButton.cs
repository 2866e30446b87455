namespace KeepTheLamp;

/// <summary>One button of a window is amber and listens to Enter. Which one it is can depend on what the window shows.</summary>
public static class MainButton
{
    /// <param name="otherKey">The main button's second key. The other button listens to Q.</param>
    public static void Mark(SceneObject button, bool isMain, Key otherKey)
    {
        var picture = isMain ? "Img/Ui/button_amber" : "Img/Ui/button_grey";
        button.GetComponent<Image>()!.picture = ItemArt.At(picture);
        button.GetComponent<Button>()!.pressedPicture = ItemArt.At(picture + "_pressed");
        var shortcut = button.GetComponent<Shortcut>()!;
        (shortcut.key, shortcut.otherKey) = isMain ? (Key.Enter, otherKey) : (Key.Q, Key.None);
        button.Find("Text")!.GetComponent<Text>()!.color = isMain ? Palette.DarkText : Palette.Text;
    }
}
