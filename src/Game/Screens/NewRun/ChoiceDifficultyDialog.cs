namespace KeepTheLamp;

/// <summary>The choice between easy and hard for the next run. The present run keeps its difficulty.</summary>
public sealed class ChoiceDifficultyDialog : QBDialogBasic, IShow<Action?>
{
    /// <summary>The tick on the chosen picture.</summary>
    public SceneObject gou;

    public Image Img_easy;
    public Image Img_hard;

    private Action? agreed;

    public static Picture? PictureOf(EDifficulty diff, bool isPicked) =>
        ItemArt.At("Img/diff/Ui_pic_diff_" + (diff == EDifficulty.easy ? "a" : "b") + (isPicked ? "1" : "2"));

    public void OnShow(Action? ok)
    {
        agreed = ok;
        SetDiff(MetaDifficultyConfig.instance.tempDiff);
    }

    public void OnClick_easy() => Pick(EDifficulty.easy);

    public void OnClick_hard() => Pick(EDifficulty.hard);

    public void OnClick_OK()
    {
        Close();
        agreed?.Invoke();
        agreed = null;
    }

    private void Pick(EDifficulty diff)
    {
        MetaDifficultyConfig.instance.tempDiff = diff;
        SetDiff(diff);
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        QuillBoxFacade.NOTIFY.LaterBroadcast(NotifyConfig.OUT_GAME_VO_CHANGE);
    }

    private void SetDiff(EDifficulty diff)
    {
        var isEasy = diff == EDifficulty.easy;
        Img_easy.picture = PictureOf(EDifficulty.easy, isEasy);
        Img_hard.picture = PictureOf(EDifficulty.hard, !isEasy);
        gou.Transform.LocalPosition = (isEasy ? Img_easy : Img_hard).Transform.LocalPosition;
    }
}
