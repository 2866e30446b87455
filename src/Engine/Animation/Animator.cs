namespace KeepTheLamp.Engine;

/// <summary>
/// Plays a <see cref="StateMachine"/> on its object and what hangs on it. It steps late in the frame, so a trigger shows in the frame
/// in which it is set. Disabled, it stands still; when its object becomes inactive, it begins anew with the same ints, bools and floats.
/// </summary>
public sealed class Animator : Component
{
    public StateMachine? machine;

    /// <summary>1 is normal, 0 stands still. It doesn't change clips that advance by the distance walked.</summary>
    public float speed = 1;

    /// <summary>Goes on while the game is paused.</summary>
    public bool isUnscaled;

    /// <summary>Loops begin at a random moment, so that a crowd doesn't move in step.</summary>
    public bool hasRandomPhase;

    /// <summary>The first values of parameters, written like conditions: "lean=12 isWeak".</summary>
    public string values = "";

    /// <summary>
    /// Pieces and methods of a shared machine that this object does without, so that the content check doesn't miss them.
    /// </summary>
    public string[] lacks = [];

    private Playback? playback;

    /// <summary>Empty while nothing plays.</summary>
    public string StateName => Playback?.State?.Name ?? "";

    /// <summary>The variant that the state has chosen; empty while nothing plays.</summary>
    public string ClipName => Playback?.Clip?.Name ?? "";

    /// <summary>In seconds, of the clip that plays.</summary>
    public float ClipLength => Playback?.Clip?.Length ?? 0;

    /// <summary>How far the clip has come, from 0 to 1.</summary>
    public float Progress => Playback?.Progress ?? 0;

    /// <summary>How far the object walks in one round of the clip; 0 for a clip that advances by time.</summary>
    public float Stride => Playback?.Stride ?? 0;

    // Made on first use, since other components may set parameters before this one is created.
    private Playback? Playback
    {
        get
        {
            if (playback?.Machine == machine) return playback;
            playback?.Rest();
            return playback = machine is null ? null : new Playback(this, machine);
        }
    }

    /// <summary>The trigger stays set until a state starts by it, or until <see cref="ResetTriggers"/>.</summary>
    public void SetTrigger(string name) => Set(name, 1);

    public void ResetTriggers() => Playback?.Parameters.ResetTriggers();

    public void SetBool(string name, bool value) => Set(name, value ? 1 : 0);

    public void SetInt(string name, int value) => Set(name, value);

    public void SetFloat(string name, float value) => Set(name, value);

    public bool GetBool(string name) => GetFloat(name) != 0;

    public int GetInt(string name) => (int)GetFloat(name);

    public float GetFloat(string name) => Playback?.Parameters.Get(name) ?? 0;

    public bool HasState(string name) => machine?.FindState(name) is not null;

    /// <summary>Shows a state or clip at once, whatever plays. Events before <paramref name="progress"/> are passed over.</summary>
    public void Play(string state, float progress = 0)
    {
        if (machine?.FindState(state) is { } found) Playback!.Play(found, Math.Clamp(progress, 0, 1));
        else Log.Warning($"The animator of \"{SceneObject.Name}\" has no state \"{state}\".");
    }

    /// <summary>What the machine asks for and this object doesn't have.</summary>
    public IEnumerable<string> FindFaults() => machine is null ? ["the Animator has no machine"] : AnimatorCheck.Faults(this, machine);

    // An object that becomes active after the animators' step of this frame would else be seen at rest for a frame.
    protected override void OnActive() => Playback?.Wake();

    protected override void OnInactive()
    {
        if (!SceneObject.IsActive) playback?.Rewind();
    }

    internal void Step() => Playback?.Step((isUnscaled ? Time.RealDelta : Time.Delta) * Math.Max(0, speed));

    private void Set(string name, float value)
    {
        if (Playback?.Parameters.Set(name, value) != true)
            Log.Warning($"The animator of \"{SceneObject.Name}\" has no parameter \"{name}\".");
    }
}
