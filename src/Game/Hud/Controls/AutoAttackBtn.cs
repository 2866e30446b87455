namespace KeepTheLamp;

/// <summary>Switches whether the fire button also looks behind the hero and further than his weapon reaches.</summary>
public sealed class AutoAttackBtn : Component
{
    private const string Preference = "IsAutoSelectTarget";

    public SceneObject open;
    public SceneObject close;

    public static bool WasEverPressed => Preferences.Has(Preference);

    public static void SwitchAim()
    {
        GameVariable.IsAutoSelectTarget = !GameVariable.IsAutoSelectTarget;
        Preferences.Set(Preference, GameVariable.IsAutoSelectTarget ? 1 : 0);
        Preferences.Save();
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        GUIFlyMsgManger.Say(GameVariable.IsAutoSelectTarget ? "Hud_AutoTarget_On" : "Hud_AutoTarget_Off");
    }

    public void OnClickBtn() => SwitchAim();

    // The settings switch it too.
    protected override void OnLateFrame()
    {
        open.SetActive(GameVariable.IsAutoSelectTarget);
        close.SetActive(!GameVariable.IsAutoSelectTarget);
    }
}
