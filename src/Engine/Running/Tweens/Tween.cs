namespace KeepTheLamp.Engine;

/// <summary>
/// Changes a value smoothly, in game time unless it is <see cref="Unscaled"/>. It begins in the next frame, so that it can be
/// set up in one line: <c>badge.TweenScale(1.1f, 0.1f).Ease(Ease.OutBack).Then(Close)</c>.
/// </summary>
public sealed class Tween
{
    private readonly EngineObject owner;
    private readonly float seconds;
    private readonly Action<float> step;
    private Action? begin;
    private Action? stepped;
    private Action? end;
    private Ease ease;
    private float delay;
    private float at;
    private int rounds = 1;
    private int roundsGone;
    private bool swingsBack;
    private bool isBackwards;
    private bool isUnscaled;
    private bool isKept;
    private bool isPaused;

    /// <param name="step">Called in each frame with how far the tween has come: from 0 to 1, and beyond for some eases.</param>
    /// <param name="begin">Runs before the first step, after the delay: the moment to read where the value starts.</param>
    public Tween(EngineObject owner, float seconds, Action<float> step, Action? begin = null)
    {
        this.owner = owner;
        this.seconds = seconds;
        this.step = step;
        this.begin = begin;
        Tweens.Add(this);
    }

    public EngineObject Owner => owner;

    public bool IsOver { get; private set; }

    public Tween Ease(Ease value) { ease = value; return this; }

    public Tween Delay(float value) { delay = value; return this; }

    /// <summary>Goes on while the game is paused.</summary>
    public Tween Unscaled() { isUnscaled = true; return this; }

    /// <summary>Plays the tween several times, or for ever with -1.</summary>
    /// <param name="swingBack">Every second round runs backwards.</param>
    public Tween Rounds(int count, bool swingBack = false)
    {
        rounds = count;
        swingsBack = swingBack;
        return this;
    }

    /// <summary>Keeps the tween after its end, so that it can be played again.</summary>
    public Tween Keep() { isKept = true; return this; }

    /// <summary>Calls <paramref name="action"/> when the delay is over, before the first step.</summary>
    public Tween Begins(Action action) { begin += action; return this; }

    /// <summary>Calls <paramref name="action"/> after each step.</summary>
    public Tween EachStep(Action action) { stepped += action; return this; }

    public Tween Then(Action action) { end += action; return this; }

    public void Pause() => isPaused = true;

    public void Play()
    {
        isBackwards = false;
        isPaused = false;
    }

    public void Restart()
    {
        (at, roundsGone) = (0, 0);
        Play();
    }

    /// <summary>Stops the tween and leaves the value as it is. The tween's own callbacks may call this.</summary>
    public void Kill() => IsOver = true;

    /// <summary>Jumps to the end, and calls what follows it.</summary>
    public void Complete()
    {
        if (IsOver) return;
        Begin();
        var endsAtStart = swingsBack && rounds % 2 == 0;
        at = endsAtStart ? 0 : seconds;
        Show(endsAtStart ? 0 : 1);
        if (!IsOver) Finish();
    }

    /// <returns>When it will be over, in seconds from now.</returns>
    internal float Postpone(float by)
    {
        delay += by;
        return rounds < 0 ? float.PositiveInfinity : delay + seconds * rounds;
    }

    internal void Advance()
    {
        // The tweens of a destroyed object are over.
        if (owner == null || owner.IsDoomed) Kill();
        if (IsOver || isPaused) return;

        var delta = isUnscaled ? Time.RealDelta : Time.Delta;
        if (delay > 0)
        {
            delay -= delta;
            if (delay > 0) return;
            delta = -delay;
        }

        Begin();
        at = Math.Clamp(at + (isBackwards ? -delta : delta), 0, seconds);
        Show(ease.Apply(seconds > 0 ? at / seconds : isBackwards ? 0 : 1));
        if (!IsOver && !isPaused && at == (isBackwards ? 0 : seconds)) EndRound();
    }

    private void Show(float share)
    {
        // Each callback may have killed it.
        if (!IsOver) step(share);
        if (!IsOver) stepped?.Invoke();
    }

    private void Begin()
    {
        var first = begin;
        begin = null;
        first?.Invoke();
    }

    private void EndRound()
    {
        if (++roundsGone == rounds)
        {
            Finish();
            return;
        }
        if (swingsBack) isBackwards = !isBackwards;
        else at = 0;
    }

    private void Finish()
    {
        roundsGone = 0;
        if (isKept) isPaused = true;
        else IsOver = true;
        end?.Invoke();
    }
}
