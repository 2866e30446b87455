/*
 * Turns the XML of a tree file into a single Node with its defined branches expanded. The
 * constructor first runs Read, which takes base files before the file that names them, so that
 * later entries in defines, FirstValues and rootElements replace earlier ones. WriteOut expands
 * the elements only after that, so a use may precede its definition or stand in a base file. Both
 * passes find circles with the stack open, which holds paths in the first and branch names in the
 * second.
 */
using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace KeepTheLamp.Engine.Trees;

/// <summary>
/// The elements of a tree file and of the files on which it is based. Defined branches are written out wherever they are used.
/// </summary>
internal sealed partial class TreeText
{
    public const string Extension = ".tree";

    private readonly Dictionary<string, XElement> defines = [];
    private readonly Stack<string> open = [];
    private List<XElement> rootElements = [];

    /// <summary>One use of a defined branch: the values of its parameters, and what stands inside it.</summary>
    private sealed record Call(Dictionary<string, string> Values, List<Node> Inside);

    /// <exception cref="FormatException">The text is no XML, or a file on which it is based is missing.</exception>
    public TreeText(string path, string text)
    {
        Read(path, text);
        Root = Node.Joining(WriteOut(rootElements, new Call([], [])), path + Extension);
    }

    public Node Root { get; }

    /// <summary>The first values of the variables, by their names.</summary>
    public Dictionary<string, XAttribute> FirstValues { get; } = [];

    public IEnumerable<string> DefinedNames => defines.Keys;

    /// <summary>
    /// Needs an element or attribute whose document Read has annotated with the file name.
    /// </summary>
    public static string PlaceOf(XObject at) => $"{at.Document!.Annotation<string>()}, line {((IXmlLineInfo)at).LineNumber}";

    private void Read(string path, string text)
    {
        var file = ObjectReader.Parse(path + Extension, text);
        // PlaceOf finds the file name through this document. The element must have no parent yet,
        // or the document would hold a copy and this one would stay without a name.
        new XDocument(file).AddAnnotation(path + Extension);

        open.Push(path);
        foreach (var basePath in ((string?)file.Attribute("base") ?? "").Split(';', StringSplitOptions.RemoveEmptyEntries))
            ReadBase(basePath.Trim(), file);
        // Popped after its bases, so two files may share a base; only a circle is refused.
        open.Pop();

        foreach (var define in file.Elements("Define"))
            defines[(string?)define.Attribute("name") ?? throw new FormatException($"{PlaceOf(define)}: a Define needs a name")] = define;
        foreach (var value in file.Elements("Variables").Attributes()) FirstValues[value.Name.LocalName] = value;
        // Replaces the inherited tree as a whole. A file with nothing but Define and Variables
        // keeps that of its base.
        if (file.Elements().Where(part => part.Name.LocalName is not ("Define" or "Variables")).ToList() is [_, ..] own) rootElements = own;
    }

    private void ReadBase(string path, XElement user)
    {
        if (open.Contains(path, StringComparer.OrdinalIgnoreCase))
            throw new FormatException($"{PlaceOf(user)}: \"{path}\" is based on itself");
        Read(path, Resources.ReadText(path, Extension)
            ?? throw new FormatException($"{PlaceOf(user)}: {Resources.WhyMissing(typeof(ExternalTree), path)}"));
    }

    private List<Node> WriteOut(IEnumerable<XElement> elements, Call call) => [.. elements.SelectMany(element => WriteOut(element, call))];

    private List<Node> WriteOut(XElement element, Call call)
    {
        // These nodes were already filled with the values of the place of use, so the parameters
        // of the definition don't reach them.
        if (element.Name == "Inside") return call.Inside;

        var attributes = element.Attributes().ToDictionary(attribute => attribute.Name.LocalName, attribute => Fill(attribute, call));
        // Children are written out before the definition is opened, so a branch may stand inside
        // another use of itself.
        var node = new Node(element.Name.LocalName, PlaceOf(element), attributes, WriteOut(element.Elements(), call));
        return defines.TryGetValue(node.Name, out var define) ? WriteOutDefined(define, node) : [node];
    }

    /// <returns>One node; none when the definition is empty.</returns>
    private List<Node> WriteOutDefined(XElement define, Node use)
    {
        if (open.Contains(use.Name)) throw new FormatException($"{use.Place}: {use.Name} uses itself");
        if (use.Children.Count > 0 && !define.Descendants("Inside").Any()) use.Complain($"{use.Name} takes nothing inside it");

        open.Push(use.Name);
        var nodes = WriteOut(define.Elements(), new Call(ValuesOf(define, use), use.Children));
        open.Pop();
        return nodes.Count == 0 ? [] : [Node.Joining(nodes, use.Place)];
    }

    private static Dictionary<string, string> ValuesOf(XElement define, Node use)
    {
        // The attributes of a Define are its parameters with their defaults: with speed="1" and
        // to="", a use may leave out speed but must give to.
        var values = define.Attributes().Where(given => given.Name != "name")
            .ToDictionary(given => given.Name.LocalName, given => given.Value);
        foreach (var (name, value) in use.Attributes)
        {
            if (values.ContainsKey(name)) values[name] = value;
            else use.Complain($"{use.Name} has no parameter {name}" + Nearest.Hint(name, values.Keys));
        }
        foreach (var name in values.Keys.Where(name => values[name] == "")) use.Complain($"{use.Name} needs a value for {name}");
        return values;
    }

    /// <summary>
    /// With speed as 2, "{speed}s" becomes "2s". Outside a definition there are no values, so any
    /// parameter throws.
    /// </summary>
    private static string Fill(XAttribute attribute, Call call) => Parameter().Replace(attribute.Value, found =>
        call.Values.GetValueOrDefault(found.Groups[1].Value)
        ?? throw new FormatException(
            $"{PlaceOf(attribute)}: there is no parameter {found.Value}" + Nearest.Hint(found.Value, call.Values.Keys)));

    [GeneratedRegex(@"\{(\w+)\}")]
    private static partial Regex Parameter();
}
