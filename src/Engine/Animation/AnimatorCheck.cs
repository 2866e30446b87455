/*
 * Compares a state machine with an animator's object and reports mismatches as texts that start
 * with the machine's name. Faults finds the root, then checks the pieces, the calls and the
 * animator's first values. The checks give null where nothing is wrong, and the nulls are dropped
 * at the end. Pieces and methods named in the animator's lacks are passed over.
 */
namespace KeepTheLamp.Engine;

/// <summary>Finds what a state machine asks for and the animated object doesn't have: pieces, pictures, methods.</summary>
internal static class AnimatorCheck
{
    public static IEnumerable<string> Faults(Animator animator, StateMachine machine)
    {
        // Without a root no piece can be looked up, so this is then the only fault told.
        if (Puppet.FindRoot(animator.SceneObject, machine) is not { } root)
            return [$"{machine.Name}: there is no object \"{machine.Root}\""];

        var components = animator.SceneObject.Components.Select(component => component.GetType()).ToList();
        return machine.Pieces.Where(piece => !animator.lacks.Contains(piece.Name)).Select(piece => FaultOf(piece, root, machine))
            .Concat(machine.Calls.Where(call => !animator.lacks.Contains(call.Method)).Select(call => call.FindFault(components)))
            .Append(FaultOfValues(animator.values, machine))
            .OfType<string>().Distinct().Select(fault => $"{machine.Name}: {fault}");
    }

    private static string? FaultOf(AnimatedPiece piece, SceneObject root, StateMachine machine)
    {
        if (piece.FindBelow(root) is not { } found)
            return $"there is no piece \"{piece.Path}\"" + Nearest.Hint(piece.Path, PathsBelow(root));
        // A carrier that isn't found is passed over here, since it is a piece with a check of its
        // own.
        if (piece.Pin is { } pin && machine.Pieces[pin].FindBelow(root) is { } carrier && carrier.Parent != found.Parent)
            return $"\"{piece.Name}\" is pinned to \"{machine.Pieces[pin].Name}\", which doesn't lie beside it";
        return new Skin(found, piece.Changes).Missing is not PieceChanges.None and var changes
            ? $"\"{piece.Name}\" has nothing that takes {changes}"
            : null;
    }

    private static string? FaultOfValues(string values, StateMachine machine)
    {
        try
        {
            return ParameterTest.ParseAll(values, machine).All(value => value.Sign == "=") ? null : "values are set with \"=\"";
        }
        catch (FormatException fault)
        {
            return fault.Message;
        }
    }

    /// <summary>
    /// For a child Arm that holds Hand this gives "Arm" and "Arm/Hand", written like a piece's
    /// Path.
    /// </summary>
    private static IEnumerable<string> PathsBelow(SceneObject root) =>
        root.Children.SelectMany(child => PathsBelow(child).Select(path => $"{child.Name}/{path}").Prepend(child.Name));
}
