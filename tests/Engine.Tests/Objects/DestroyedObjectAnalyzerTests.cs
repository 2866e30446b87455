/*
 * Compiles a small class around one expression and checks whether the analyzer reports LAMP001. An
 * object that was destroyed equals null only through the == and != operators of the engine; ?.,
 * ??, ??= and patterns look at the bare reference and miss that.
 */
using KeepTheLamp.Analyzers;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace KeepTheLamp.Engine.Tests.Objects;

public sealed class DestroyedObjectAnalyzerTests
{
    /// <summary>
    /// The core library holds the basic types, and System.Runtime passes on the references that
    /// other libraries make to them.
    /// </summary>
    private static readonly MetadataReference[] libraries =
    [
        .. new[] { "System.Private.CoreLib", "System.Runtime", "KeepTheLamp.Engine" }
            .Select(name => MetadataReference.CreateFromFile(System.Reflection.Assembly.Load(name).Location)),
    ];

    /// <summary>
    /// References that were kept are reported, also when they come out of a list. Not reported are
    /// a list itself, a pattern that names a type, and what the engine has just been asked for,
    /// such as a parent or the main camera.
    /// </summary>
    [TestCase("kept?.Name", ExpectedResult = true)]
    [TestCase("kept ?? SceneObject", ExpectedResult = true)]
    [TestCase("kept ??= SceneObject", ExpectedResult = true)]
    [TestCase("kept is null", ExpectedResult = true)]
    [TestCase("kept is not { } target", ExpectedResult = true)]
    [TestCase("kept is { IsActive: true }", ExpectedResult = true)]
    [TestCase("all.Find(one => one.enabled)?.SceneObject", ExpectedResult = true)]
    [TestCase("kept != null", ExpectedResult = false)]
    [TestCase("all?.Count", ExpectedResult = false)]
    [TestCase("all[0] is Sprite { enabled: true }", ExpectedResult = false)]
    [TestCase("SceneObject.Parent?.Find(\"Lamp\")?.GetComponent<Sprite>() is { } lamp", ExpectedResult = false)]
    [TestCase("Camera.Main?.Transform", ExpectedResult = false)]
    public async Task<bool> It_complains_of(string question)
    {
        var code = CSharpSyntaxTree.ParseText($$"""
            using KeepTheLamp.Engine;
            class Keeper(SceneObject kept, System.Collections.Generic.List<Component> all) : Component { object Ask() => {{question}}; }
            """);
        var program =
            CSharpCompilation.Create("Game", [code], libraries, new CSharpCompilationOptions(OutputKind.DynamicallyLinkedLibrary));
        var remarks = await program.WithAnalyzers([new DestroyedObjectAnalyzer()]).GetAllDiagnosticsAsync();

        // A question that does not compile would pass for one without a remark, so errors are
        // ruled out first. The remark itself must therefore be less than an error.
        Assert.That(remarks.Where(remark => remark.Severity == DiagnosticSeverity.Error), Is.Empty);
        return remarks.Any(remark => remark.Id == "LAMP001");
    }
}
