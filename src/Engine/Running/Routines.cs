/*
 * Advances routines, the step sequences that components own, from one shared list. Start lists a
 * routine and runs its first step at once; from then on World.Step calls RunDue in each frame
 * after the behavior trees, and RunEndOfFrame after drawing. The set of owners lets StopAll return
 * at once for a component that has started nothing since it was last stopped.
 */
namespace KeepTheLamp.Engine;

internal static class Routines
{
    private static readonly List<Routine> running = [];
    private static readonly List<Routine> round = [];
    private static readonly HashSet<Component> owners = [];

    public static Routine Start(Component owner, IEnumerator<Wait> steps, string name)
    {
        var routine = new Routine(owner, steps, name);
        if (owner.IsDoomed || !owner.SceneObject.IsActive)
        {
            Log.Warning($"\"{owner.SceneObject.Name}\" is not active, so its routine {name} does not start.");
            routine.Stop();
            return routine;
        }
        // Listed before its first step, so that a Stop or StopAll called from within that step
        // finds it.
        running.Add(routine);
        owners.Add(owner);
        Guard.Run(routine.Go);
        return routine;
    }

    public static IEnumerator<Wait> Later(Wait wait, Action action)
    {
        yield return wait;
        action();
    }

    public static IEnumerator<Wait> Repeat(float firstAfter, float every, Action action)
    {
        // Each wait ends up to a frame late. Counting from the clock keeps these delays from adding up.
        for (var due = Time.Now + firstAfter; ; due += every)
        {
            // Started at 10 with 2 and 1, it is due at 12, 13, 14. If the first wait ends at
            // 12.02, the next one lasts 0.98.
            yield return Wait.Seconds((float)(due - Time.Now));
            action();
        }
    }

    public static void Stop(Component owner, string name)
    {
        foreach (var routine in running.FindAll(routine => ReferenceEquals(routine.Owner, owner) && routine.Name == name)) routine.Stop();
    }

    public static void StopAll(Component owner)
    {
        if (!owners.Remove(owner)) return;
        for (var i = running.Count - 1; i >= 0; i--)
        {
            if (ReferenceEquals(running[i].Owner, owner)) running[i].Stop();
        }
    }

    public static void Forget(Routine routine) => running.Remove(routine);

    public static void RunDue() => Run(atEndOfFrame: false);

    public static void RunEndOfFrame() => Run(atEndOfFrame: true);

    public static void Clear()
    {
        running.Clear();
        owners.Clear();
    }

    // A routine that starts in this round has had its first step already.
    private static void Run(bool atEndOfFrame)
    {
        // A copy is walked, since steps may start or stop routines. One that is stopped meanwhile
        // still gets its Go call.
        round.AddRange(running);
        foreach (var routine in round) routine.Go(atEndOfFrame);
        round.Clear();
    }
}
