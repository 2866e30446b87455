namespace KeepTheLamp;

/// <summary>Sends an event to its own tree, with as many arguments as are given. They arrive as plain objects.</summary>
public sealed class SendBDEvent : TreeTask
{
    public BDConfig.EVENT eventKey;
    public SharedVariable argument1;
    public SharedVariable argument2;
    public SharedVariable argument3;

    protected override TreeStatus OnUpdate()
    {
        var name = Enum.GetName(eventKey)!;
        if (argument1.IsNone) Tree.SendEvent(name);
        else if (argument2.IsNone) Tree.SendEvent(name, argument1.GetValue());
        else if (argument3.IsNone) Tree.SendEvent(name, argument1.GetValue(), argument2.GetValue());
        else Tree.SendEvent(name, argument1.GetValue(), argument2.GetValue(), argument3.GetValue());
        return TreeStatus.Success;
    }
}
