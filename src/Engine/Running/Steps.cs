/*
 * Sorts active components into one list for each kind of step, so that a frame touches only those
 * with something to do there. World.Step fixes the order: fixed steps, StartNew, frames, trees,
 * animators, late frames, with routines and tweens between trees and animators. What a class
 * overrides is found by reflection once per type and kept, even through Clear, since it depends on
 * the type alone.
 */
namespace KeepTheLamp.Engine;

/// <summary>Calls the steps of all active components in each frame. Only classes that override a step are called for it.</summary>
internal static class Steps
{
    private static readonly Dictionary<Type, Wishes> wishes = [];
    private static readonly List<Component> toStart = [];
    private static readonly StepList fixedSteps = new(component => component.FixedStep());
    private static readonly StepList frames = new(component => component.Frame());
    private static readonly StepList trees = new(component => ((BehaviorTree)component).Tick());
    private static readonly StepList animators = new(component => ((Animator)component).Step());
    private static readonly StepList lateFrames = new(component => component.LateFrame());

    private readonly record struct Wishes(bool Start, bool FixedStep, bool Frame, bool LateFrame);

    public static void Add(Component component, bool isStarted)
    {
        var wish = WishesOf(component.GetType());
        // With any override, not just OnStart, a new component waits here for StartNew and joins
        // no list yet. A tree or animator without overrides has nothing to wait for and is listed
        // at once.
        if (!isStarted && wish != default)
        {
            toStart.Add(component);
            return;
        }
        if (wish.FixedStep) fixedSteps.Add(component);
        if (wish.Frame) frames.Add(component);
        if (component is BehaviorTree) trees.Add(component);
        if (component is Animator) animators.Add(component);
        if (wish.LateFrame) lateFrames.Add(component);
    }

    public static void Remove(Component component)
    {
        // Asks the same questions as Add, so it looks only in lists the component can be in. A
        // component that is not listed yet does no harm, as StepList.Remove ignores it.
        var wish = WishesOf(component.GetType());
        if (wish.FixedStep) fixedSteps.Remove(component);
        if (wish.Frame) frames.Remove(component);
        if (component is BehaviorTree) trees.Remove(component);
        if (component is Animator) animators.Remove(component);
        if (wish.LateFrame) lateFrames.Remove(component);
    }

    /// <summary>Calls OnStart of all new components, also of those that are made by it.</summary>
    public static void StartNew()
    {
        // Count is read anew each time round, so components added by a Start call are started in
        // this same pass. A foreach would throw.
        for (var i = 0; i < toStart.Count; i++) toStart[i].Start();
        toStart.Clear();
    }

    public static void RunFixed() => fixedSteps.Run();

    public static void RunFrames() => frames.Run();

    public static void RunTrees() => trees.Run();

    public static void RunAnimators() => animators.Run();

    public static void RunLateFrames() => lateFrames.Run();

    public static void Clear()
    {
        toStart.Clear();
        fixedSteps.Clear();
        frames.Clear();
        trees.Clear();
        animators.Clear();
        lateFrames.Clear();
    }

    private static Wishes WishesOf(Type type)
    {
        if (!wishes.TryGetValue(type, out var wish))
            wishes[type] = wish = new Wishes(Has("OnStart"), Has("OnFixedStep"), Has("OnFrame"), Has("OnLateFrame"));
        return wish;

        bool Has(string step)
        {
            // Climbs from the class to just below Component, whose own versions of the steps must
            // not count as overrides. An override inherited from a class between them does count.
            for (var at = type; at != typeof(Component); at = at.BaseType!)
            {
                if (at.GetMethod(step, System.Reflection.BindingFlags.Instance | System.Reflection.BindingFlags.NonPublic
                        | System.Reflection.BindingFlags.DeclaredOnly) != null) return true;
            }
            return false;
        }
    }
}
