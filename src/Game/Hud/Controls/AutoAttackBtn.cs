namespace KeepTheLamp;

/// <summary>Switches automatic aiming: the fire button then also attacks enemies behind the hero and out of his weapon's reach.</summary>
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

    // In each frame, since it can also be switched in the settings.
    protected override void OnLateFrame() => UpdateView();

    private void UpdateView()
    {
        open.SetActive(GameVariable.IsAutoSelectTarget);
        close.SetActive(!GameVariable.IsAutoSelectTarget);
    }
}
