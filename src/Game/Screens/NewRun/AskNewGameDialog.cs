namespace KeepTheLamp;

/// <summary>Asks whether the player wants to give up the saved run for a new one.</summary>
public sealed class AskNewGameDialog : QBDialogBasic, IShow<Action?>
{
    private Action? ac_ok;

    public void OnShow(Action? ok) => ac_ok = ok;

    public void OnClick_OK()
    {
        Close();
        ac_ok?.Invoke();
        ac_ok = null;
    }
}
