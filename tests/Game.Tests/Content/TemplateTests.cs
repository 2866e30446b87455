/*
 * Checks the XML templates in two ways: by loading them as the game does and listening for logged
 * errors, and by reading the raw XML for text keys that no table knows. Templates lists the files
 * for both tests, and Roots builds on it to offer the root objects of templates and scenes to
 * other tests.
 */
using System.Xml.Linq;

namespace KeepTheLamp.Tests.Content;

public sealed class TemplateTests : TableCheck
{
    internal static IEnumerable<string> Templates =>
        TestTables.Folder.Files.Where(file =>
            file.EndsWith(".xml", StringComparison.Ordinal) && (file.StartsWith("Prefab/") || file.StartsWith("ServerGame/Prefabs/")));

    /// <summary>The outermost objects of all templates and scenes. None of their components has started.</summary>
    internal static IEnumerable<(string File, SceneObject Root)> Roots
    {
        // Works lazily, so files are read while the caller enumerates, and Resources.Folder must
        // be set by then. Cutting four characters removes the .xml ending, because Load takes
        // names without it. A template that doesn't load is skipped here.
        get
        {
            foreach (var file in Templates)
            {
                if (Resources.Load<ObjectTemplate>(file[..^4]) is { } template) yield return (file, template.Root);
            }
            foreach (var file in Resources.Folder.Files.Where(file => file.StartsWith("Scenes/") && file.EndsWith(".xml")))
            {
                foreach (var root in ObjectReader.ReadScene(file, Resources.ReadText(file[..^4], ".xml")!)) yield return (file, root);
            }
        }
    }

    [Test]
    public void All_templates_load_without_a_complaint()
    {
        // The component types and the folder have to be in place before the first template is
        // loaded.
        ComponentTypes.Add(typeof(GlobalConfig).Assembly);
        Resources.Folder = TestTables.Folder;
        using var log = new HeardLog();
        // The loaded templates are dropped on purpose: what counts are the errors that the log
        // hears meanwhile.
        foreach (var file in Templates) Resources.Load<ObjectTemplate>(file[..^4]);
        foreach (var error in log.Errors) faults.Add("Template", error);
    }

    [Test]
    public void Labels_name_texts_that_exist()
    {
        // Labels may take their text from either the screen texts or the ui sheet, so a key known
        // to one of them is enough.
        var known = TestTables.English.Keys.Concat(LanguageConfig.Instance.ui.Select(row => row.ID)).ToHashSet();
        foreach (var file in Templates)
            foreach (var key in XElement.Load(Path.Combine(TestTables.Folder.Root, file)).DescendantsAndSelf().Attributes()
                .Where(IsTextKey))
                faults.NeedOneOf($"{file} {key.Name}", key.Value, known, "text");
    }

    /// <summary>Whether the attribute holds the text key of a label, or of a label in a template that this one uses.</summary>
    private static bool IsTextKey(XAttribute attribute) =>
        (attribute.Name.LocalName.EndsWith(".key", StringComparison.Ordinal) && !Enum.IsDefined(typeof(Key), attribute.Value))
        || (attribute.Name == "key" && attribute.Parent!.Name == "Text");
}
