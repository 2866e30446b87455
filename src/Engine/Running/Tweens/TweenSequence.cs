namespace KeepTheLamp.Engine;

/// <summary>
/// Tweens one after the other or side by side, put together in the frame in which they are made:
/// <c>new TweenSequence(this).Append(rise).Join(grow).Wait(1).Append(fade).Then(Close)</c>.
/// </summary>
public sealed class TweenSequence(EngineObject owner)
{
    private readonly List<Tween> parts = [];
    private float lastStart;
    private float length;
    private bool isUnscaled;

    /// <summary>Begins when all before it are over.</summary>
    public TweenSequence Append(Tween tween)
    {
        lastStart = length;
        return Join(tween);
    }

    /// <summary>Begins together with the one that was appended last.</summary>
    public TweenSequence Join(Tween tween)
    {
        length = MathF.Max(length, tween.Postpone(lastStart));
        parts.Add(isUnscaled ? tween.Unscaled() : tween);
        return this;
    }

    public TweenSequence Wait(float seconds)
    {
        length += seconds;
        return this;
    }

    /// <summary>When all before it are over.</summary>
    public TweenSequence Then(Action action)
    {
        var before = parts.ToArray();
        return Append(owner.TweenNothing(0).Then(() =>
        {
            // Rounding may leave one of them a last step, which would undo what the action does.
            foreach (var part in before) part.Complete();
            action();
        }));
    }

    /// <summary>All of it goes on while the game is paused.</summary>
    public TweenSequence Unscaled()
    {
        isUnscaled = true;
        foreach (var part in parts) part.Unscaled();
        return this;
    }

    /// <summary>Stops where it is.</summary>
    public void Kill()
    {
        foreach (var part in parts) part.Kill();
    }
}
