namespace KeepTheLamp.Tests.ScreenCheck;

/// <summary>
/// Finds listeners that a scene leaves behind at the events of <see cref="DelegateMgr"/>. <see cref="Component.Listen"/> ends by itself,
/// but listeners that were added in another way must be removed by the code that added them.
/// </summary>
public static class ListenerCheck
{
    /// <summary>Leaves the scene, and names the objects of that scene that still listen.</summary>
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
