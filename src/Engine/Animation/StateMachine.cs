namespace KeepTheLamp.Engine;

/// <summary>What an ".anim" file holds: pieces, parameters, clips, and the states that play them. Shared by all its animators.</summary>
public sealed class StateMachine : Asset
{
    /// <summary>The name of the object where the paths of the pieces begin; empty for the animator's own.</summary>
    internal string Root { get; set; } = "";

    internal AnimationState? Start { get; set; }

    /// <summary>A pinned piece comes after the one that it is pinned to.</summary>
    internal List<AnimatedPiece> Pieces { get; } = [];

    internal List<AnimationParameter> Parameters { get; } = [];

    internal List<AnimationClip> Clips { get; } = [];

    /// <summary>When several could be entered, the first one is.</summary>
    internal List<AnimationState> States { get; } = [];

    internal List<AnimationLayer> Layers { get; } = [];

    /// <summary>All that its clips and states call.</summary>
    public IEnumerable<AnimationCall> Calls => Clips.SelectMany(clip => clip.Events, (_, moment) => moment.Call)
        .Concat(States.SelectMany(state => state.OnEnter.Concat(state.OnExit)));

    internal int IndexOfParameter(string name)
    {
        for (var i = 0; i < Parameters.Count; i++)
        {
            if (Parameters[i].Name == name) return i;
        }
        return -1;
    }

    internal AnimationState? FindState(string name)
    {
        foreach (var state in States)
        {
            if (state.Name == name) return state;
        }
        return null;
    }
}
