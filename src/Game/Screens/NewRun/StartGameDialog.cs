namespace KeepTheLamp;

/// <summary>The screen before a new run, with the chosen hero, tools and difficulty.</summary>
public sealed class StartGameDialog : QBDialogBasic
{
    public void OnClickChoiceActorBtn()
    {
        Close();
        QBDialogManger.Instance.Open<ChoiceHeroDialog>();
    }

    public void OnClickChoicItemBtn() => QBDialogManger.Instance.Open<ChoiceToolsDialog>();

    public void OnClickDifficultyBtn() => QBDialogManger.Instance.Open<ChoiceDifficultyDialog>(dialog => dialog.OnShow(null));

    public void OnClickStartNewGameBtn()
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        RunLaunch.Launch();
    }
}
