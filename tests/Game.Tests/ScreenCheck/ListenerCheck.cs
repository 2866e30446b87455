namespace KeepTheLamp.Tests.ScreenCheck;

/// <summary>
/// No scene change takes listeners off the events of <see cref="DelegateMgr"/>. <see cref="Component.Listen"/> ends by itself, but
/// what was added in another way has to be taken off.
/// </summary>
public static class ListenerCheck
{
    /// <summary>Leaves the scene, and names those that are gone with it but still listen.</summary>
    public static List<string> LeaveAndFindFaults(TestGame game)
    {
        SceneMgr.Instance.Clear();
        game.GoElsewhere();
        return
        [
            .. from happening in typeof(DelegateMgr).GetFields()
               from listener in (happening.GetValue(DelegateMgr.Instance) as IListeners)?.All?.GetInvocationList() ?? []
               where listener.Target is EngineObject { IsDestroyed: true }
               select $"{listener.Target!.GetType().Name} is destroyed, but still listens to {happening.Name}",
        ];
    }
}
