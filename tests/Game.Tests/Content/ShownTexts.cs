/*
 * Answers whether a text key, a Chinese phrase or a table column is used anywhere. All the
 * evidence is gathered once, when the class is first used: words and key beginnings from sources
 * and content files, sentences from the tables, and called methods from the compiled assemblies.
 * HasKey, HasPhrase and Reads then only look things up. They lean towards yes, so a no says more
 * than a yes.
 */
using System.Reflection;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace KeepTheLamp.Tests.Content;

/// <summary>The text keys that the code, the templates and the tables name. A text that none of them names can't be shown.</summary>
public static partial class ShownTexts
{
    /// <summary>
    /// DeclaredOnly lists a method only at the type that declares it, so inherited ones are not
    /// scanned again for each subclass.
    /// </summary>
    private const BindingFlags Own =
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly Assembly[] code = [typeof(Phrases).Assembly, typeof(global::KeepTheLamp.LocalServer.LocalWorld).Assembly];

    /// <summary>
    /// Static fields are set in the order they stand, so this must stay above the fields that
    /// search it. Comment lines are dropped, so a key named only there does not count as used.
    /// </summary>
    private static readonly string source = string.Join('\n', new[] { "Engine", "Game", "LocalServer", "Desktop" }
        .SelectMany(part => Directory.EnumerateFiles(Path.Combine(TestTables.Folder.Root, "../src", part), "*.cs", SearchOption.AllDirectories))
        .Where(file => !file.Contains("/obj/"))
        .SelectMany(File.ReadLines)
        .Where(line => !line.TrimStart().StartsWith("//")));

    /// <summary>
    /// Leaves out the files that define the texts; with them, each key would be found at its own
    /// definition.
    /// </summary>
    private static readonly string[] content =
    [
        .. TestTables.Folder.Files
            .Where(file => !file.EndsWith(".svg") && !file.Contains("I18N_") && !file.Contains("Phrases_") && !file.EndsWith("Language.json"))
            .Select(file => File.ReadAllText(Path.Combine(TestTables.Folder.Root, file))),
    ];

    private static readonly HashSet<string> words =
        [.. content.Append(source).SelectMany(text => Word().Matches(text)).Select(word => word.Value)];

    // Keys that the code puts together: $"Advert_{number}", "FirstDays_" + hint, id + "_Name"
    private static readonly string[] beginnings =
        [.. Beginning().Matches(source).Select(found => found.Groups[1].Value + found.Groups[2].Value).Distinct()];
    private static readonly string[] ends = ["_Name", "_Desc", "_FixDesc", "_Summary", "_TradeDefault", "_TuZhi"];

    /// <summary>
    /// Filled by the static constructor, which runs after all field initializers.
    /// </summary>
    private static readonly HashSet<string> sentencesOfTables = [];

    /// <summary>
    /// GetTypes also returns nested types, where the bodies of lambdas and iterators may be.
    /// </summary>
    private static readonly HashSet<MethodBase> called = [.. code.SelectMany(part => part.GetTypes()).SelectMany(Methods).SelectMany(Calls)];

    static ShownTexts()
    {
        foreach (var file in TestTables.Folder.Files
            .Where(file => file.StartsWith("Tables/") && file.EndsWith(".json") && !file.Contains("Phrases_") && !file.Contains("I18N_")))
        {
            using var table = JsonDocument.Parse(File.ReadAllText(Path.Combine(TestTables.Folder.Root, file)));
            Gather(table.RootElement);
        }
    }

    /// <summary>
    /// A key counts when it stands as a whole word, starts with a known beginning, or is a known
    /// word plus a known end or number. "Rope_Desc" passes if "Rope" is a word, and "Hint_12"
    /// passes if "Hint" is one.
    /// </summary>
    public static bool HasKey(string key) => words.Contains(key)
        || beginnings.Any(key.StartsWith)
        || ends.Any(end => key.EndsWith(end) && words.Contains(key[..^end.Length]))
        || words.Contains(Number().Replace(key, ""));

    /// <summary>
    /// Source code writes a line break as \n, so it is put that way before the search. The quotes
    /// make sure that the phrase is a whole literal and not part of a longer one.
    /// </summary>
    public static bool HasPhrase(string chinese) =>
        sentencesOfTables.Contains(chinese) || source.Contains($"\"{chinese.Replace("\n", "\\n")}\"");

    /// <summary>Whether the code reads a column of a table, which is a property of its row.</summary>
    public static bool Reads(PropertyInfo column) => called.Contains(column.GetMethod!);

    private static void Gather(JsonElement element)
    {
        if (element.ValueKind == JsonValueKind.String) sentencesOfTables.Add(element.GetString()!);
        else if (element.ValueKind == JsonValueKind.Array) foreach (var item in element.EnumerateArray()) Gather(item);
        else if (element.ValueKind == JsonValueKind.Object) foreach (var member in element.EnumerateObject()) Gather(member.Value);
    }

    private static IEnumerable<MethodBase> Methods(Type type) => [.. type.GetMethods(Own), .. type.GetConstructors(Own)];

    /// <summary>The methods that a method calls. Some bytes only look like a call; too many calls do no harm here.</summary>
    private static IEnumerable<MethodBase> Calls(MethodBase method)
    {
        const byte call = 0x28, callVirtual = 0x6f;
        // A method without a body, such as an abstract one, gives no bytes and so no calls.
        var bytes = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        // The opcode is followed by a token of four bytes, so the last place to try is five bytes
        // before the end.
        for (var at = 0; at < bytes.Length - 4; at++)
            if (bytes[at] is call or callVirtual && Called(method, BitConverter.ToInt32(bytes, at + 1)) is { } other) yield return other;
    }

    private static MethodBase? Called(MethodBase by, int token)
    {
        // The top byte of a token names its metadata table. Calls of generic methods with type
        // arguments use another table and are left out, which does no harm to Reads, as a property
        // getter has no type parameters of its own.
        const int definition = 0x06, reference = 0x0a;
        if (token >> 24 is not (definition or reference)) return null;
        // Bytes that only look like a call give tokens that don't exist or belong to a field;
        // ResolveMethod throws for those.
        try
        {
            // A constructor throws when asked for generic arguments, so IsGenericMethod is asked
            // first.
            var ofMethod = by.IsGenericMethod ? by.GetGenericArguments() : [];
            return by.Module.ResolveMethod(token, by.DeclaringType!.GetGenericArguments(), ofMethod);
        }
        catch (Exception fault) when (fault is ArgumentException or BadImageFormatException)
        {
            return null;
        }
    }

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    /// <summary>
    /// Only one of the two groups matches, so joining both gives the beginning. Five characters at
    /// least, as a short beginning would let too many keys pass.
    /// </summary>
    [GeneratedRegex("""
        \$"(\w{5,})\{|"(\w{5,})" \+
        """)]
    private static partial Regex Beginning();

    [GeneratedRegex(@"_\d+$")]
    private static partial Regex Number();
}
