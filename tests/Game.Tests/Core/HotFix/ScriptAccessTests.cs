/*
 * Scans the compiled methods and constructors that scripts can reach in two assemblies, and fails
 * when one of them uses a member named in the outside list. The query narrows down types first,
 * then methods, both through ScriptAccess, and reads each body with Harmony's PatchProcessor. A
 * generic method has no concrete body to read, so Closed picks type arguments for it and TryClose
 * tests whether they fit.
 */
using System.Reflection;
using HarmonyLib;

namespace KeepTheLamp.Tests.Core.HotFix;

public sealed class ScriptAccessTests
{
    /// <summary>
    /// Entries are compared as prefixes of "DeclaringType.Name". One that ends in a dot covers a
    /// whole type or namespace, while "System.IO.File" without a dot also catches
    /// System.IO.FileStream.
    /// </summary>
    private static readonly string[] outside =
    [
        "System.IO.File", "System.IO.Directory", "System.IO.Path.Combine", "System.Net.", "System.Diagnostics.Process",
        $"{typeof(SafeFile)}.", $"{typeof(Web)}.", $"{typeof(Browser)}.Open", $"{typeof(App)}.get_DataFolder",
        $"{typeof(SaveFile)}..ctor", $"{typeof(QBABManger)}.Initialize",
    ];

    /// <summary>Classes that scripts may use although they read files: they read only the game's content.</summary>
    private static readonly Type[] harmless = [typeof(Resources), typeof(Phrases)];

    [Test]
    public void Whatever_opens_files_or_lines_keeps_scripts_out()
    {
        // Methods without a body, such as abstract ones, are dropped before the reader sees them,
        // because there are no instructions in them.
        var leaks =
            from assembly in new[] { typeof(Tools).Assembly, typeof(World).Assembly }
            from type in assembly.GetTypes()
            where ScriptAccess.IsOpen(type) && !type.ContainsGenericParameters && !harmless.Contains(type)
            from method in type.GetMethods(ScriptAccess.Own).Cast<MethodBase>().Concat(type.GetConstructors(ScriptAccess.Own))
            where ScriptAccess.IsOpen(method) && method.GetMethodBody() != null
            from used in PatchProcessor.ReadMethodBody(Closed(method)).Select(instruction => instruction.Value).OfType<MethodBase>()
            where outside.Any(name => $"{used.DeclaringType}.{used.Name}".StartsWith(name))
            select $"{type}.{method.Name} uses {used.DeclaringType}: put [NoScripts] above it";

        Assert.That(leaks.Distinct(), Is.Empty);
    }

    /// <summary>A generic method for some type that it takes.</summary>
    private static MethodBase Closed(MethodBase method)
    {
        if (!method.IsGenericMethodDefinition) return method;

        var parameters = method.GetGenericArguments();
        var limits = parameters.SelectMany(parameter => parameter.GetGenericParameterConstraints()).ToList();
        // All type parameters get the same type. The sequence is lazy, so trying ends at the first
        // fit; when nothing fits, First throws and the test fails.
        return new[] { typeof(string), typeof(int), typeof(Pb.BagItem), typeof(Action) }
            .Concat(method.Module.GetTypes().Where(type => !type.IsAbstract && limits.TrueForAll(type.IsAssignableTo)))
            .Select(type => TryClose((MethodInfo)method, Array.ConvertAll(parameters, _ => type)))
            .First(closed => closed != null)!;
    }

    /// <summary>
    /// MakeGenericMethod throws an ArgumentException when a type breaks a constraint. Null tells
    /// Closed to try the next candidate.
    /// </summary>
    private static MethodInfo? TryClose(MethodInfo method, Type[] types)
    {
        try
        {
            return method.MakeGenericMethod(types);
        }
        catch (ArgumentException)
        {
            return null;
        }
    }
}
