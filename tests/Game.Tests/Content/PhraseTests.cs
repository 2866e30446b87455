/*
 * Collects faults in three places: table strings with Chinese that are missing from the phrase
 * table, string literals with Chinese in the Game and LocalServer sources, and entries of the
 * phrase table itself. The table walk goes down through arrays and objects and builds up the path
 * that a fault reports. The source check reads line by line with regular expressions, so it sees
 * only literals that start and end on the same line.
 */
using System.Text.Json;
using System.Text.RegularExpressions;

namespace KeepTheLamp.Tests.Content;

/// <summary>Each text that the tables hold only in Chinese needs an English one, or English players would see Chinese.</summary>
public sealed partial class PhraseTests : TableCheck
{
    private const string PhraseTable = "Phrases_EN_US";

    /// <summary>
    /// Keyed by the whole Chinese text, so a phrase must match a table string character for
    /// character to count as its translation.
    /// </summary>
    public static readonly IReadOnlyDictionary<string, string> English =
        Json.Read<Dictionary<string, string>>(PhraseTable, TestTables.Json(PhraseTable));

    [Test]
    public void Texts_in_tables()
    {
        // The I18N tables find their texts by key, so they need no entry in the phrase table.
        foreach (var file in TestTables.Folder.Files
            .Where(file => file.StartsWith("Tables/") && file.EndsWith(".json") && !file.Contains(PhraseTable) && !file.Contains("I18N")))
        {
            using var table = JsonDocument.Parse(File.ReadAllText(Path.Combine(TestTables.Folder.Root, file)));
            foreach (var member in table.RootElement.EnumerateObject()) NeedEnglish($"{file} {member.Name}", member.Value);
        }
    }

    /// <summary>The code holds no Chinese, so that everybody can read it. A comment above a line can say why it must be there.</summary>
    [Test]
    public void The_code_names_its_texts_by_key()
    {
        var source = Path.Combine(TestTables.Folder.Root, "../src");
        // The engine and the desktop program show no sentences of their own.
        foreach (var file in new[] { "Game", "LocalServer" }
            .SelectMany(part => Directory.EnumerateFiles(Path.Combine(source, part), "*.cs", SearchOption.AllDirectories))
            .Where(file => !file.Contains("/obj/")))
        {
            var (where, above) = (Path.GetRelativePath(source, file), "");
            foreach (var (number, line) in File.ReadLines(file).Index())
            {
                // Only a line that starts with // exempts itself and the line right below it; a
                // comment behind code on the same line does not.
                if (!IsComment(line) && !IsComment(above))
                    foreach (Match literal in Literal().Matches(line))
                        faults.Need($"{where}, line {number + 1}", !Chinese().IsMatch(literal.Value), $"{literal} belongs into the tables I18N");
                // Runs on comment lines too: a key inside GetText("...") must be in both I18N
                // tables wherever it is written.
                foreach (Match asked in AskedKey().Matches(line))
                    faults.NeedText($"{where}, line {number + 1}", asked.Groups[1].Value);
                above = line;
            }
        }
    }

    [Test]
    public void Phrases_keep_their_placeholders_and_their_order()
    {
        // Read as a document and not through the dictionary, which holds one value per key and
        // could not show a name that stands twice.
        using var table = JsonDocument.Parse(TestTables.Json(PhraseTable));
        var before = "";
        foreach (var phrase in table.RootElement.EnumerateObject())
        {
            var where = $"Tables/{PhraseTable}.json \"{phrase.Name}\"";
            // Compared as sets, so English may reorder or repeat them: "{0} of {1}" may become
            // "{1}: {0}", but leaving out {1} is a fault.
            faults.Need(
                where, Placeholders(phrase.Name).SetEquals(Placeholders(phrase.Value.GetString()!)), "has other placeholders in English");
            // Strictly smaller, so an equal neighbour fails as well. The order is by character
            // code: "B" (66) comes before "a" (97).
            faults.Need(where, string.CompareOrdinal(before, phrase.Name) < 0, "stands twice or not in the order of its characters");
            before = phrase.Name;
        }
    }

    private static bool IsComment(string line) => line.TrimStart().StartsWith("//");

    private void NeedEnglish(string where, JsonElement element)
    {
        if (element.ValueKind == JsonValueKind.Array)
            foreach (var (place, item) in element.EnumerateArray().Index()) NeedEnglish($"{where}[{place}]", item);
        else if (element.ValueKind == JsonValueKind.Object)
            foreach (var member in element.EnumerateObject()) NeedEnglish($"{where}.{member.Name}", member.Value);
        else if (element.ValueKind == JsonValueKind.String)
            NeedEnglish(where, element.GetString()!);
    }

    private void NeedEnglish(string where, string text)
    {
        if (Chinese().IsMatch(text)) faults.Need(where, English.ContainsKey(text), $"\"{text}\" has no English in {PhraseTable}.json");
    }

    private static HashSet<string> Placeholders(string text) => [.. Placeholder().Matches(text).Select(match => match.Value)];

    /// <summary>
    /// The ranges include Chinese punctuation and full-width forms, so a text whose only such
    /// character is a full-width comma counts as Chinese.
    /// </summary>
    [GeneratedRegex(@"[\u3000-\u9fff\uff00-\uffef]")]
    private static partial Regex Chinese();

    /// <summary>
    /// A backslash takes the next character with it, so an escaped quote does not end the literal.
    /// </summary>
    [GeneratedRegex("""
        "((?:[^"\\]|\\.)*)"
        """)]
    private static partial Regex Literal();

    [GeneratedRegex("""GetText\("(\w+)"\)""")]
    private static partial Regex AskedKey();

    /// <summary>
    /// One digit without a format: {10} or {0:0.0} does not match and is not compared.
    /// </summary>
    [GeneratedRegex(@"\{\d\}")]
    private static partial Regex Placeholder();
}
