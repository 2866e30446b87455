namespace KeepTheLamp;

/// <summary>Marks the main button of a window, which is amber and has the key Enter. It can change with what the window shows.</summary>
public static class MainButton
{
    /// <param name="otherKey">The second key of the main button. The other button has the key Q.</param>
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
