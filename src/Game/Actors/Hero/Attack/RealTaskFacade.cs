namespace KeepTheLamp;

/// <summary>Holds the shared steps of the hero's attack, and calls them in each fixed step.</summary>
public sealed class RealTaskFacade : Singleton<RealTaskFacade>
{
    private readonly RealTaskActionBase[] actions = [new RealPlayerAttackTargetBD(), new RealPlayerAimBD()];

    public RealTaskActionBase? GetAction(string id)
    {
        var found = Array.Find(actions, action => action.Name == id || action.GetID() == id);
        // The letters at the end never change, so that this fault can be found in any log.
        if (found == null) Log.Error($"The hero's attack has no step \"{id}\" (lwjbTSJmje).");
        return found;
    }

    public void FixedStep()
    {
        foreach (var action in actions) action.FixedStep();
    }
}
