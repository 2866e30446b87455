/*
 * Shows the difficulty held in tempDiff as a name and, where an icon is set, as a picture.
 */
namespace KeepTheLamp;

/// <summary>The picture of the difficulty for the next run.</summary>
public sealed class StartGameDifficultyIcon : AccountView
{
    public Image? icon;
    public Text nameTF;

    public override void Refresh()
    {
        var picked = MetaDifficultyConfig.instance.tempDiff;
        // Each value other than easy gets the text for hard.
        nameTF.text =
            QuillBoxFacade.I18N.GetText(picked == EDifficulty.easy ? "ChoiceDifficultyDialog_Easy" : "ChoiceDifficultyDialog_Hard");
        if (icon != null) icon.picture = ChoiceDifficultyDialog.PictureOf(picked, isPicked: true);
    }
}
