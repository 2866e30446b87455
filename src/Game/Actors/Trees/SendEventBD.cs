namespace KeepTheLamp;

/// <summary>Sends an event to its own tree, with any number of arguments. Their type is <c>object</c>.</summary>
public sealed class SendEventBD : TreeTask
{
    public BDConfig.EVENT eventKey;
    public SharedVariable argument1;
    public SharedVariable argument2;
    public SharedVariable argument3;

    /// <summary>Whether a notification of the same name is also sent to the whole game.</summary>
    public bool isSendNotify;

    public static void Send(BehaviorTree tree, BDConfig.EVENT eventKey, bool isSendNotify)
    {
        var name = eventKey.ToString();
        tree.SendEvent(name);
        if (isSendNotify) QuillBoxFacade.NOTIFY.Broadcast(name);
    }

    protected override TreeStatus OnUpdate()
    {
        if (argument1.IsNone) Send(Tree, eventKey, isSendNotify);
        else SendWithArguments(eventKey.ToString(), isSendNotify ? QuillBoxFacade.NOTIFY : null);
        return TreeStatus.Success;
    }

    private void SendWithArguments(string name, QBNotification? game)
    {
        var (first, second, third) = (argument1.GetValue(), argument2.GetValue(), argument3.GetValue());
        if (argument2.IsNone)
        {
            Tree.SendEvent(name, first);
            game?.Broadcast(name, first);
        }
        else if (argument3.IsNone)
        {
            Tree.SendEvent(name, first, second);
            game?.Broadcast(name, first, second);
        }
        else
        {
            Tree.SendEvent(name, first, second, third);
            game?.Broadcast(name, first, second, third);
        }
    }
}
