/*
 * Reports constants, table columns and classes that are declared but not used. Constants and
 * Classes compare source text: Code reads the C# files without their // comments, a regex pulls
 * out the declared names, and a name counted once occurs only in its own declaration.
 * Columns_of_tables looks at compiled code instead: Rows collects the row types, ReadBy scans
 * method bodies for field loads, and the two are matched by module and metadata token.
 */
using System.Reflection;
using System.Text.RegularExpressions;
using KeepTheLamp.LocalServer;

namespace KeepTheLamp.Tests.Content;

/// <summary>Finds columns of tables and classes that the game never reads: changing a number there would change nothing.</summary>
public sealed partial class UnreadTests : TableCheck
{
    /// <summary>
    /// The IL opcodes ldfld and ldflda, each followed by a four-byte field token. Storing has
    /// another opcode, so a column that is only written does not count as read.
    /// </summary>
    private const byte ReadField = 0x7B, ReadFieldAddress = 0x7C;

    private const BindingFlags Everything =
        BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static | BindingFlags.DeclaredOnly;

    [Test]
    public void Constants()
    {
        var files = Code("src", "bench", "tools").Where(file => !file.Key.Contains("/Unused/")).ToDictionary();
        // `Lamp = nameof(Lamp)` would count Lamp twice and pass as used, so it is first cut down
        // to `Lamp =`. Words are counted across all files, so two constants of one name vouch for
        // each other.
        var uses = files.Values.SelectMany(code => Word().Matches(NamedAfterItself().Replace(code, "$1 ="))).CountBy(word => word.Value).ToDictionary();
        foreach (var (file, code) in files)
            foreach (var name in Declarations().Matches(code).SelectMany(line => Given().Matches(line.Value)).Select(given => given.Groups[1].Value))
                faults.Need(file, uses[name] > 1, $"{name} is never read: remove it, or move it to src/Game/Unused");
    }

    [Test]
    public void Columns_of_tables()
    {
        var read = new[] { typeof(GlobalConfig).Assembly, typeof(LocalWorld).Assembly }
            .SelectMany(assembly => assembly.GetTypes()).SelectMany(ReadBy).ToHashSet();

        // The ID is for people, who find a row by it. The columns of a difficulty are read by their names.
        foreach (var column in Rows().Except([typeof(MetaDifficultyInfo)])
            .SelectMany(row => row.GetFields(BindingFlags.Public | BindingFlags.Instance | BindingFlags.DeclaredOnly))
            .Where(column => column.Name != "ID"))
        {
            var isRead = read.Contains((column.Module, column.MetadataToken));
            // Fails in both directions, so a mark that has gone stale is reported as well as one
            // that is missing.
            faults.Need($"{column.DeclaringType!.Name}.{column.Name}", isRead != column.IsDefined(typeof(UnreadAttribute)),
                isRead ? "is read after all" : "is never read: mark it [Unread]");
        }
    }

    /// <summary>Counts classes that templates and behaviour trees name as used.</summary>
    [Test]
    public void Classes()
    {
        var content = Directory.EnumerateFiles(ContentFolder.Locate(), "*", SearchOption.AllDirectories)
            .Where(file => Path.GetExtension(file) is ".xml" or ".tree").Select(File.ReadAllText);
        var files = Code("src").Where(file => !file.Key.Contains("/Unused/")).ToDictionary();
        var uses = files.Values.Concat(content).SelectMany(text => Word().Matches(text)).CountBy(word => word.Value).ToDictionary();
        // A class with a module initializer is run by the runtime without being named, so its file
        // is left out.
        foreach (var (file, code) in files.Where(file => file.Key.StartsWith("src/Game/") && !file.Value.Contains("[ModuleInitializer]")))
            foreach (var name in DeclaredClasses().Matches(code).Select(declared => declared.Groups[1].Value))
                faults.Need(file, uses[name] > 1, $"nothing uses {name}: remove it, or move it to src/Game/Unused");
    }

    private static Dictionary<string, string> Code(params string[] folders)
    {
        var root = Path.Combine(ContentFolder.Locate(), "..");
        return folders.SelectMany(folder => Directory.EnumerateFiles(Path.Combine(root, folder), "*.cs", SearchOption.AllDirectories))
            .Where(file => !file.Contains("/obj/"))
            .ToDictionary(file => Path.GetRelativePath(root, file), file => Comment().Replace(File.ReadAllText(file), ""));
    }

    /// <summary>The classes of all tables and of what is in them.</summary>
    private static IEnumerable<Type> Rows() => typeof(GlobalConfig).Assembly.GetTypes()
        .Where(type => Closes(type.BaseType, typeof(TableReader<>))).SelectMany(table => Below(table, [])).Distinct();

    private static bool Closes(Type? type, Type generic) =>
        type != null && (type.IsGenericType && type.GetGenericTypeDefinition() == generic || Closes(type.BaseType, generic));

    /// <summary>
    /// The set is both the result and the memory of visited types: Add returns false for a known
    /// one, which ends the recursion where rows refer to each other.
    /// </summary>
    private static HashSet<Type> Below(Type type, HashSet<Type> found)
    {
        if (type.Assembly != typeof(GlobalConfig).Assembly || type.IsEnum || !found.Add(type)) return found;

        // Takes the element of an array, the last argument of a generic type (Row in
        // Dictionary<string, Row>), or else the type itself.
        foreach (var field in type.GetFields(BindingFlags.Public | BindingFlags.Instance))
            Below(field.FieldType.GetElementType() ?? field.FieldType.GetGenericArguments().LastOrDefault() ?? field.FieldType, found);
        return found;
    }

    private static IEnumerable<(Module, int)> ReadBy(Type type)
    {
        foreach (var method in type.GetMethods(Everything).Concat<MethodBase>(type.GetConstructors(Everything)))
        {
            var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
            // Tries every offset instead of decoding instructions, and stops where four token
            // bytes no longer fit behind the opcode.
            for (var at = 0; at < code.Length - 4; at++)
            {
                if (code[at] is ReadField or ReadFieldAddress && Field(method, BitConverter.ToInt32(code, at + 1)) is { } field)
                    yield return (field.Module, field.MetadataToken);
            }
        }
    }

    /// <summary>The field that an instruction names, or nothing where the bytes only look like such an instruction.</summary>
    private static FieldInfo? Field(MethodBase method, int token)
    {
        // The top byte of a token names its metadata table. Only Field (0x04) and MemberRef (0x0A)
        // can lead to a field; a MemberRef may still be a method, which ends in the catch below.
        if (token >> 24 is not (0x04 or 0x0A)) return null;
        try
        {
            return method.Module.ResolveField(token, method.DeclaringType!.GetGenericArguments(), null);
        }
        catch (ArgumentException)
        {
            return null;
        }
    }

    [GeneratedRegex("//.*")]
    private static partial Regex Comment();

    [GeneratedRegex(@"\w+")]
    private static partial Regex Word();

    /// <summary>
    /// Attributes are left out because code names them without their ending, as in [Unread]. The
    /// closing \b keeps the match from backing up to "UnreadAttribut".
    /// </summary>
    [GeneratedRegex(@"^(?:public|internal) (?:sealed |abstract |partial )*(?:class|record|struct) (\w+)(?<!Attribute)\b", RegexOptions.Multiline)]
    private static partial Regex DeclaredClasses();

    [GeneratedRegex("^ +(?:public|internal|private|protected) (?:const|static readonly) [^;{\\n]*", RegexOptions.Multiline)]
    private static partial Regex Declarations();

    /// <summary>
    /// Finds each name in a declaration with several, such as `A = 1, B = 2`, but not the left side
    /// of == or =&gt;.
    /// </summary>
    [GeneratedRegex(@"\b(\w+) =[^=>]")]
    private static partial Regex Given();

    [GeneratedRegex(@"(\w+) = nameof\(\1\)")]
    private static partial Regex NamedAfterItself();
}
