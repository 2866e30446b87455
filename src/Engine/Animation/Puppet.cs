namespace KeepTheLamp.Engine;

/// <summary>The objects that one animator moves. For each picture it is cleared, has clips laid over it, and is shown.</summary>
internal sealed class Puppet
{
    /// <summary>In the order of the machine's pieces; null where this object has no such piece.</summary>
    private readonly Limb?[] limbs;
    private readonly Transform root;

    public Puppet(SceneObject owner, StateMachine machine)
    {
        var found = FindRoot(owner, machine);
        root = (found ?? owner).Transform;
        limbs = new Limb?[machine.Pieces.Count];
        foreach (var (i, piece) in machine.Pieces.Index())
        {
            if (piece.FindBelow(found) is not { } shown) continue;
            var limb = limbs[i] = new Limb(shown, piece.Changes, piece.Pin is { } pin ? limbs[pin] : null);
            if (piece.Bends is { } shin) limb.BecomeFootOf(limbs[shin]);
        }
    }

    /// <summary>The object's scale. A large zombie walks further in one round of the same clip.</summary>
    public float Size => MathF.Abs(root.Scale.X);

    /// <summary>
    /// The object where the paths of the pieces begin: the owner, or the first one below it that has the name of the machine's root.
    /// </summary>
    public static SceneObject? FindRoot(SceneObject owner, StateMachine machine) => machine.Root == "" || owner.Name == machine.Root
        ? owner
        : owner.Children.Select(child => FindRoot(child, machine)).FirstOrDefault(found => found is not null);

    public void BeginBlend()
    {
        foreach (var limb in limbs) limb?.poseBefore = limb.pose;
    }

    public void Clear()
    {
        foreach (var limb in limbs)
        {
            if (limb is null) continue;
            limb.pose = Pose.Rest;
            if (limb.Skin is not null) limb.appearance = default;
        }
    }

    public void Lay(AnimationClip clip, float progress, bool adds = false, float weight = 1)
    {
        foreach (var track in clip.Tracks)
        {
            if (limbs[track.Piece] is not { } limb) continue;
            var (from, to, share) = track.Around(progress);
            var pose = Pose.Lerp(from.Pose, to.Pose, share);
            if (weight != 1) pose = Pose.Lerp(adds ? Pose.Rest : limb.pose, pose, weight);
            limb.pose = adds ? limb.pose + pose : pose;
            if (!adds && limb.Skin is { } skin) limb.appearance = Appearance.Lerp(from.Appearance, to.Appearance, share, skin.Rest);
        }
    }

    /// <param name="blend">How far the new pose has replaced the one before, up to 1.</param>
    public void Show(float blend = 1)
    {
        foreach (var limb in limbs)
        {
            if (limb is null) continue;
            if (blend < 1) limb.pose = Pose.Lerp(limb.poseBefore, limb.pose, blend);
            limb.Show();
        }
    }
}
