namespace KeepTheLamp.Engine.Trees;

/// <summary>A task as the tree file writes it. Branches that the file defines under a name are already written out here.</summary>
/// <param name="Place">File and line, for error messages.</param>
internal sealed record Node(string Name, string Place, Dictionary<string, string> Attributes, List<Node> Children)
{
    /// <summary>One node for all of these: several become a sequence.</summary>
    public static Node Joining(List<Node> nodes, string place) => nodes is [var only] ? only : new Node(nameof(Seq), place, [], nodes);

    public void Complain(string what) => Log.Error($"{Place}: {what}");
}
