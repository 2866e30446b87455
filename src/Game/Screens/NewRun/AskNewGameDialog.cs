namespace KeepTheLamp;

/// <summary>Asks whether the player wants to give up the saved run for a new one.</summary>
public sealed class AskNewGameDialog : QBDialogBasic, IShow<Action?>
{
    private Action? agreed;

    public void OnShow(Action? ok) => agreed = ok;

    public void OnClick_OK()
    {
        Close();
        agreed?.Invoke();
        agreed = null;
    }
}
