namespace KeepTheLamp.Engine;

/// <summary>One animator's way through its machine: which state it is in, how far the clip has come, which events are due.</summary>
internal sealed class Playback(Animator animator, StateMachine machine)
{
    // The sum of many short frames is a little less than the time that has passed.
    private const float Slack = 1e-5f;

    private readonly Puppet puppet = new(animator.SceneObject, machine);
    private readonly ClipChoice?[] layers = new ClipChoice?[machine.Layers.Count];
    private ClipChoice? choice;
    private int nextEvent;
    private float blend = 1;
    private float lastX;
    private bool isAtEnd;

    /// <summary>Counts the changes of state and the jumps within a clip. So whoever sends a call sees whether it has caused one.</summary>
    private int turns;

    public StateMachine Machine => machine;

    public ParameterValues Parameters { get; } = new(machine, animator.values);

    public AnimationState? State { get; private set; }

    public AnimationClip? Clip => choice?.Clip;

    public float Progress { get; private set; }

    public float Stride => Clip is { Stride: > 0 } clip ? clip.Stride * puppet.Size : 0;

    private bool IsBusy => Clip is { IsLoop: false } && !isAtEnd;

    public void Wake()
    {
        lastX = animator.Transform.Position.X;
        if (State is not null) return;
        if (machine.Start is not { } start) Rest();
        else if (Enter(start, blends: false)) Show();
    }

    public void Rewind()
    {
        turns++;
        (State, choice, Progress) = (null, null, 0);
        Parameters.ResetTriggers();
    }

    public void Rest()
    {
        turns++;
        puppet.Clear();
        puppet.Show();
    }

    public void Play(AnimationState state, float progress)
    {
        var isJump = state == State && progress > 0;
        // A jump ahead sends no event twice, or one that jumps to its own moment would come in every frame.
        var sent = isJump && progress >= Progress ? nextEvent : 0;
        if (!isJump && !Enter(state, blends: false)) return;

        Seek(progress);
        nextEvent = Math.Max(nextEvent, sent);
        Show();
    }

    public void Step(float seconds)
    {
        if (State is null && machine.Start is not null) Wake();
        if (TakeNextState() is { } next) Enter(next, blends: State is not null);
        if (State is null) return;

        var isStill = isAtEnd && blend >= 1 && layers.Length == 0;
        ChooseAgain(State);
        if (blend < 1) blend = Math.Min(1, blend + seconds / State.Blend);
        Advance(Share(seconds));
        if (!isStill) Show();
    }

    private AnimationState? TakeNextState()
    {
        if (State is { IsFinal: true }) return null;
        foreach (var state in machine.States)
        {
            if (!IsCalledFor(state) || (state.Waits && IsBusy && !State!.Yields)) continue;
            if (state.Trigger is { } trigger) Parameters[trigger] = 0;
            // A loop never restarts itself.
            if (state != State || Clip is { IsLoop: false }) return state;
        }
        return isAtEnd ? State?.Next : null;
    }

    private bool IsCalledFor(AnimationState state) =>
        (state.Trigger is { } trigger ? Parameters[trigger] != 0 : state.Conditions.Length > 0 && state != State)
        && Parameters.Meet(state.Conditions)
        && (state.From.Length == 0 || Array.IndexOf(state.From, State) >= 0);

    /// <returns>False when one of the state's calls has already led to another state.</returns>
    private bool Enter(AnimationState state, bool blends)
    {
        var left = State;
        (State, choice) = (state, Parameters.Choose(state.Choices));
        Seek(animator.hasRandomPhase && Clip is { IsLoop: true } ? Dice.Range(0f, 1f) : 0);
        blend = 1;
        if (blends) BeginBlend(state);

        var turn = turns;
        if (left is not null) AnimationCall.SendAll(left.OnExit, animator.SceneObject);
        if (turn == turns) AnimationCall.SendAll(state.OnEnter, animator.SceneObject);
        return turn == turns;
    }

    private void Seek(float progress)
    {
        turns++;
        (Progress, nextEvent, isAtEnd) = (progress, 0, false);
        while (nextEvent < Clip?.Events.Length && Clip.Events[nextEvent].At < progress - Slack) nextEvent++;
    }

    /// <summary>Loops and layers follow the parameters as they change; any other clip is played to its end.</summary>
    private void ChooseAgain(AnimationState state)
    {
        if (Clip is not { IsLoop: false } && Parameters.Choose(state.Choices) is var chosen && !ReferenceEquals(chosen, choice))
        {
            choice = chosen;
            Seek(Clip is { IsLoop: true } ? Progress : 0);
            BeginBlend(state);
        }
        for (var i = 0; i < layers.Length; i++)
        {
            if (blend >= 1 && !ReferenceEquals(layers[i], ChooseFor(machine.Layers[i], state))) BeginBlend(state);
        }
    }

    private ClipChoice? ChooseFor(AnimationLayer layer, AnimationState state) =>
        layer.ShowsIn(state) ? Parameters.Choose(layer.Choices) : null;

    private void BeginBlend(AnimationState state)
    {
        if (state.Blend <= 0) return;
        puppet.BeginBlend();
        blend = 0;
    }

    /// <summary>How much of the clip this frame plays; never more than one round.</summary>
    private float Share(float seconds)
    {
        var x = animator.Transform.Position.X;
        var walked = MathF.Abs(x - lastX);
        lastX = x;
        if (choice is null) return 0;
        return Math.Min(1, Stride is > 0 and var stride ? walked / stride : seconds * choice.Speed / choice.Clip.Length);
    }

    private void Advance(float share)
    {
        if (Clip is not { } clip) return;
        var goal = Progress + share;
        if (!SendEvents(clip, goal)) return;

        if (clip.IsLoop && goal >= 1)
        {
            (goal, nextEvent) = (goal - 1, 0);
            if (!SendEvents(clip, goal)) return;
        }
        isAtEnd = !clip.IsLoop && goal + Slack >= 1;
        Progress = isAtEnd ? 1 : goal;
    }

    /// <returns>False when an event has led to another state or moment.</returns>
    private bool SendEvents(AnimationClip clip, float upTo)
    {
        var turn = turns;
        while (turn == turns && nextEvent < clip.Events.Length && clip.Events[nextEvent].At <= upTo + Slack)
        {
            (Progress, var call) = clip.Events[nextEvent++];
            call.Send(animator.SceneObject);
        }
        return turn == turns;
    }

    private void Show()
    {
        if (State is null) return;
        puppet.Clear();
        if (Clip is { } clip) puppet.Lay(clip, Progress);
        for (var i = 0; i < layers.Length; i++)
        {
            var layer = machine.Layers[i];
            layers[i] = ChooseFor(layer, State);
            if (layers[i] is { } laid) puppet.Lay(laid.Clip, Progress, layer.Adds, layer.Weight is { } weight ? Parameters[weight] : 1);
        }
        puppet.Show(blend);
    }
}
