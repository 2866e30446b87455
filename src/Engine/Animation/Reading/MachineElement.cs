using System.Xml;
using System.Xml.Linq;

namespace KeepTheLamp.Engine;

/// <summary>An element of an ".anim" file, which can say where it stands when something is wrong with it.</summary>
internal sealed class MachineElement(string file, XElement element)
{
    public string Kind => element.Name.LocalName;

    public string Name => Text("name");

    public IEnumerable<MachineElement> Parts => element.Elements().Select(part => new MachineElement(file, part));

    public IEnumerable<(string Name, string Text)> Attributes => element.Attributes().Select(known => (known.Name.LocalName, known.Value));

    /// <exception cref="FormatException">The text is no XML.</exception>
    public static MachineElement Parse(string file, string text) => new(file, ObjectReader.Parse(file, text));

    public static string[] Split(string text) => text.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries);

    public bool Has(string attribute) => element.Attribute(attribute) is not null;

    public string Text(string attribute, string otherwise = "") => (string?)element.Attribute(attribute) ?? otherwise;

    public string[] Words(string attribute) => Split(Text(attribute));

    public float Number(string attribute, float otherwise = 0) => Has(attribute) ? FieldValue.Number(Text(attribute)) : otherwise;

    public bool Flag(string attribute) => (bool)FieldValue.Parse(typeof(bool), Text(attribute, "false"));

    /// <summary>Logs an error for each attribute that is not among these.</summary>
    public void Allow(params string[] attributes)
    {
        foreach (var (name, _) in Attributes.Where(known => !attributes.Contains(known.Name)))
            Complain($"a {Kind} has no \"{name}\"" + Nearest.Hint(name, attributes));
    }

    /// <summary>Logs an error for each inner element that is of none of these kinds.</summary>
    public void AllowParts(params string[] kinds)
    {
        foreach (var part in Parts.Where(part => !kinds.Contains(part.Kind)))
            part.Complain($"doesn't belong in a {Kind}" + Nearest.Hint(part.Kind, kinds));
    }

    /// <summary>A fault is logged with file and line, and the rest of the file still loads.</summary>
    public void Read(Action<MachineElement> read)
    {
        try
        {
            read(this);
        }
        catch (FormatException fault)
        {
            Complain(fault.Message);
        }
    }

    private void Complain(string what) =>
        Log.Error($"{file}, line {((IXmlLineInfo)element).LineNumber}, {$"{Kind} {Name}".Trim()}: {what}");
}
