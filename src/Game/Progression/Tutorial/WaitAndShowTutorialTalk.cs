namespace KeepTheLamp;

/// <summary>Begins the talk in which Mei, the voice on the radio, asks for the player's name, if there is none yet.</summary>
public sealed class WaitAndShowTutorialTalk : Component
{
    private const string NamingTalk = "Dialogue004";

    protected override void OnStart()
    {
        if (Current.Hero.playerName != "") return;
        After(1, () => Tools.Instance.HoldTalk(NamingTalk, isRunFinishAction: true, forceOpen: true));
    }
}
