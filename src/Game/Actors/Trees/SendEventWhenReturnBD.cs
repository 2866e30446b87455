namespace KeepTheLamp;

/// <summary>Sends an event to its own tree when its branch ends, in whichever way.</summary>
public sealed class SendEventWhenReturnBD : Decorator
{
    public BDConfig.EVENT eventKey;

    /// <inheritdoc cref="SendEventBD.isSendNotify"/>
    public bool isSendNotify;

    protected override TreeStatus Decorate(TreeStatus status)
    {
        SendEventBD.Send(Tree, eventKey, isSendNotify);
        return status;
    }
}
