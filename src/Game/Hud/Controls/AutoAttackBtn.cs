namespace KeepTheLamp;

/// <summary>Switches whether the fire button also looks behind the hero and further than his weapon reaches.</summary>
public sealed class AutoAttackBtn : Component
{
    private const string Preference = "IsAutoSelectTarget";

    public SceneObject open;
    public SceneObject close;

    public static bool WasEverPressed => Preferences.Has(Preference);

    public void OnClickBtn()
    {
        GameVariable.IsAutoSelectTarget = !GameVariable.IsAutoSelectTarget;
        Preferences.Set(Preference, GameVariable.IsAutoSelectTarget ? 1 : 0);
        Preferences.Save();
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        GUIFlyMsgManger.Say(GameVariable.IsAutoSelectTarget ? "Hud_AutoTarget_On" : "Hud_AutoTarget_Off");
        UpdateView();
    }

    protected override void OnActive() => UpdateView();

    private void UpdateView()
    {
        open.SetActive(GameVariable.IsAutoSelectTarget);
        close.SetActive(!GameVariable.IsAutoSelectTarget);
    }
}
