/*
 * Searches the C# sources under src for the names of screens and dialogs and checks that each
 * leads to a template. Find runs a pattern over all files and yields each name with its file and
 * line; TemplateOf then loads the template as the lookup by name decides. One test covers names in
 * strings and DialogConfig constants, the other the classes given as type arguments.
 */
using System.Text.RegularExpressions;

namespace KeepTheLamp.Tests.Content;

/// <summary>There is a template for each screen and dialog that the code opens.</summary>
public sealed partial class ScreenNameTests : TableCheck
{
    [Test]
    public void Every_name_in_the_code_has_a_template()
    {
        // This list only goes along with a fault; TemplateOf decides whether a template exists.
        var known = TemplateTests.Templates.Select(file => Path.GetFileNameWithoutExtension(file)).ToList();
        foreach (var (where, name) in NamesInCode())
        {
            if (TemplateOf(name) == null) faults.Add(where, $"there is no screen \"{name}\"", name, known);
        }
    }

    [Test]
    public void What_is_opened_by_its_class_is_on_the_template_of_that_name()
    {
        foreach (var (where, name) in Find(ByClass()))
        {
            // A name that is no known component type is skipped, such as a type parameter T. A
            // missing template is a fault here too, because the null carries through to the
            // comparison.
            if (ComponentTypes.Find(name) is { } type && TemplateOf(name)?.Root.GetComponent(type) == null)
                faults.Add(where, $"no template \"{name}\" has this class on its root");
        }
    }

    private static IEnumerable<(string Where, string Name)> NamesInCode() => Find(ByName()).Concat(Find(DialogConstant()));

    /// <summary>
    /// A path registered in UIPath wins; any other name is taken as a dialog in the dialog folder.
    /// </summary>
    private static ObjectTemplate? TemplateOf(string name) =>
        Resources.Load<ObjectTemplate>(UIPath.Path.GetValueOrDefault(name) ?? QBDialogManger.Folder + name);

    /// <summary>
    /// Matches the whole file at once, so a call may spread over lines. Captures yields each name
    /// of a choice: OpenUI(won ? "A" : "B") gives A and B. The line is the number of line breaks
    /// before the name, plus one.
    /// </summary>
    private static IEnumerable<(string Where, string Name)> Find(Regex pattern)
    {
        var root = Path.GetFullPath(Path.Combine(ContentFolder.Locate(), ".."));
        return
            from file in Directory.EnumerateFiles(Path.Combine(root, "src"), "*.cs", SearchOption.AllDirectories)
            let code = File.ReadAllText(file)
            from match in pattern.Matches(code)
            from name in match.Groups["name"].Captures
            select ($"{Path.GetRelativePath(root, file)}, line {code.AsSpan(0, name.Index).Count('\n') + 1}", name.Value);
    }

    /// <summary>A call that opens or closes a screen or dialog, with its first argument, which may be a choice between names.</summary>
    [GeneratedRegex("""\b(?:OpenUI|CloseUI|GetOpenUI|CheckUIIsOpen|PopDialog|CloseDialog|CheckDialogIsOpen)(?:<[^(]*>)?\("""
        + """(?:(?:[^",;]*[?:])?\s*"(?<name>\w+)"(?!\s*\+))+""")]
    private static partial Regex ByName();

    /// <summary>
    /// Takes the constant's own name, not its value, as the name of the template.
    /// </summary>
    [GeneratedRegex(@"\bDialogConfig\.(?<name>\w+)")]
    private static partial Regex DialogConstant();

    [GeneratedRegex(@"\b(?:Get)?Open<(?<name>\w+)>")]
    private static partial Regex ByClass();
}
