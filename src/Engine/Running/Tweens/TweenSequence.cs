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

    /// <summary>Adds a tween that begins when all before it are over.</summary>
    public TweenSequence Append(Tween tween)
    {
        lastStart = length;
        return Join(tween);
    }

    /// <summary>Adds a tween that begins together with the one that was appended last.</summary>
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

    /// <summary>Calls <paramref name="action"/> when all tweens before it are over.</summary>
    public TweenSequence Then(Action action)
    {
        var before = parts.ToArray();
        return Append(owner.TweenNothing(0).Then(() =>
        {
            // Through rounding, one of the tweens may have a last step left, which would undo what the action does.
            foreach (var part in before) part.Complete();
            action();
        }));
    }

    /// <summary>Lets the whole sequence go on while the game is paused.</summary>
    public TweenSequence Unscaled()
    {
        isUnscaled = true;
        foreach (var part in parts) part.Unscaled();
        return this;
    }

    /// <summary>Stops all tweens and leaves their values as they are.</summary>
    public void Kill()
    {
        foreach (var part in parts) part.Kill();
    }
}
