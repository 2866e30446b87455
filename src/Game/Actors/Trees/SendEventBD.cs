namespace KeepTheLamp;

/// <summary>Sends an event to its own tree.</summary>
public sealed class SendEventBD : TreeTask
{
    public BDConfig.EVENT eventKey;

    /// <summary>The whole game hears of it too, by the same name.</summary>
    public bool isSendNotify;

    public static void Send(BehaviorTree tree, BDConfig.EVENT eventKey, bool isSendNotify)
    {
        var name = eventKey.ToString();
        tree.SendEvent(name);
        if (isSendNotify) QuillBoxFacade.NOTIFY.Broadcast(name);
    }

    protected override TreeStatus OnUpdate()
    {
        Send(Tree, eventKey, isSendNotify);
        return TreeStatus.Success;
    }
}
