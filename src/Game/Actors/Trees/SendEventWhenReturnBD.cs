namespace KeepTheLamp;

/// <summary>However its branch ends, it sends an event to its own tree.</summary>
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
