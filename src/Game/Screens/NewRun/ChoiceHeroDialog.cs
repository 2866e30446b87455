namespace KeepTheLamp;

/// <summary>The choice between the three heroes, which begins the run.</summary>
public sealed class ChoiceHeroDialog : QBDialogBasic
{
    public void OnClickChoiceBtn(int choiceHereType)
    {
        VoManger.instance.blackBoard.choiceHereIndex = choiceHereType;
        RunLaunch.Launch();
        Close();
    }

    public void OnClickUnlockBtn(int hero) => HeroOffer.For(hero).AskToBuy();
}
