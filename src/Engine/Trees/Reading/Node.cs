namespace KeepTheLamp.Engine.Trees;

/// <summary>A task as it is written, once the defined branches and their parameters are put in.</summary>
/// <param name="Place">File and line, for complaints.</param>
internal sealed record Node(string Name, string Place, Dictionary<string, string> Attributes, List<Node> Children)
{
    /// <summary>Several in a row are a sequence.</summary>
    public static Node Joining(List<Node> nodes, string place) => nodes is [var only] ? only : new Node(nameof(Seq), place, [], nodes);

    public void Complain(string what) => Log.Error($"{Place}: {what}");
}
