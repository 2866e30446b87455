using System.Collections.Concurrent;

namespace KeepTheLamp.Engine;

/// <summary>Runs everything, one frame after the other, on one thread.</summary>
public static class World
{
    private static readonly ConcurrentQueue<Action> answers = new();
    private static readonly List<EngineObject> graves = [];
    private static readonly List<Action> atEndOfFrame = [];
    private static readonly List<Action> atReset = [];
    private static float fixedTimeLeft;

    /// <summary>How often the world has been emptied.</summary>
    public static int Resets { get; private set; }

    /// <summary>Whether something has been posted that the next frame will hand over.</summary>
    public static bool HasPost => !answers.IsEmpty;

    /// <summary>Hands an answer from another thread to the game: it runs at the start of the next frame.</summary>
    public static void Post(Action answer) => answers.Enqueue(answer);

    /// <summary>Runs once, after this frame is drawn.</summary>
    public static void AtEndOfFrame(Action action) => atEndOfFrame.Add(action);

    /// <summary>
    /// Runs once, when the world is next emptied. Classes that keep something in static fields forget it there, so that tests don't affect
    /// each other.
    /// </summary>
    public static void AtReset(Action forget) => atReset.Add(forget);

    /// <param name="realSeconds">Since the last frame.</param>
    /// <param name="draw">Draws the frame; null without a window.</param>
    public static void Step(float realSeconds, Action? draw = null)
    {
        Time.Advance(realSeconds);
        HandOverAnswers();
        Input.BeginFrame();
        Guard.Run(Pointers.Run);
        Guard.Run(Shortcuts.Run);
        Guard.Run(Gestures.Run);

        Guard.Run(RunFixedSteps);
        Steps.StartNew();
        Steps.RunFrames();
        Steps.RunTrees();
        Routines.RunDue();
        Tweens.Run();
        Steps.RunAnimators();
        Steps.RunLateFrames();
        Particles.BurstWoken();
        Canvases.Arrange();
        if (draw != null) Guard.Run(draw);

        Routines.RunEndOfFrame();
        RunEndOfFrame();
        RemoveDestroyed();
        Scenes.ActivateDue();
    }

    /// <summary>
    /// Hands the posted answers to the game, at the beginning of each frame. Those that come meanwhile wait for the next one.
    /// </summary>
    public static void HandOverAnswers()
    {
        for (var waiting = answers.Count; waiting > 0 && answers.TryDequeue(out var answer); waiting--) Guard.Run(answer);
    }

    /// <summary>Empties the world, for the next test or the next start.</summary>
    public static void Reset()
    {
        Pointers.Reset();
        Shortcuts.Reset();
        Resets++;
        Scenes.Reset();
        Steps.Clear();
        Routines.Clear();
        Tweens.Clear();
        Physics.Reset();
        Input.Reset();
        Gestures.Reset();
        Time.Reset();
        answers.Clear();
        atEndOfFrame.Clear();
        fixedTimeLeft = 0;
        App.Reset();

        var due = atReset.ToArray();
        atReset.Clear();
        foreach (var forget in due) forget();
    }

    internal static void Bury(EngineObject destroyed) => graves.Add(destroyed);

    internal static void RemoveDestroyed()
    {
        for (var i = 0; i < graves.Count; i++)
        {
            if (graves[i] is SceneObject tree) Life.End(tree);
            else if (graves[i] is Component component)
            {
                component.End();
                component.IsGone = true;
            }
        }
        graves.Clear();
    }

    // Actions that are added meanwhile wait for the next frame, since two that add each other would never end.
    private static void RunEndOfFrame()
    {
        var due = atEndOfFrame.Count;
        for (var i = 0; i < due; i++) Guard.Run(atEndOfFrame[i]);
        atEndOfFrame.RemoveRange(0, due);
    }

    private static void RunFixedSteps()
    {
        // After a long pause the game goes on where it was instead of catching up.
        fixedTimeLeft = Math.Min(fixedTimeLeft + Time.Delta, 5 * Time.FixedDelta);
        if (fixedTimeLeft >= Time.FixedDelta) Physics.Settle();
        while (fixedTimeLeft >= Time.FixedDelta)
        {
            fixedTimeLeft -= Time.FixedDelta;
            Steps.RunFixed();
            Physics.Step();
        }
        Physics.Blend(fixedTimeLeft / Time.FixedDelta);
    }
}
