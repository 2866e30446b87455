using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.Diagnostics;
using Microsoft.CodeAnalysis.Operations;

namespace KeepTheLamp.Analyzers;

/// <summary>
/// A destroyed engine object equals null only for <c>==</c> and <c>!=</c>. This fails the build where one that was kept
/// is asked in another way. What a method of ours has just looked up or made is alive, and may be asked in any way.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class DestroyedObjectAnalyzer : DiagnosticAnalyzer
{
    private static readonly DiagnosticDescriptor rule = new(
        "LAMP001",
        "A destroyed object goes unnoticed",
        "\"{0}\" does not notice when {1} is destroyed: compare with == null or != null",
        "Reliability",
        DiagnosticSeverity.Warning,
        isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [rule];

    public override void Initialize(AnalysisContext context)
    {
        context.EnableConcurrentExecution();
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.RegisterOperationAction(
            Check, OperationKind.ConditionalAccess, OperationKind.Coalesce, OperationKind.CoalesceAssignment, OperationKind.IsPattern);
    }

    private static void Check(OperationAnalysisContext context)
    {
        var (asked, how) = context.Operation switch
        {
            IConditionalAccessOperation access => (access.Operation, "?."),
            ICoalesceOperation choice => (choice.Value, "??"),
            ICoalesceAssignmentOperation assignment => (assignment.Target, "??="),
            IIsPatternOperation test when AsksForNull(test.Pattern) => (test.Value, $"is {test.Pattern.Syntax}"),
            _ => (null, ""),
        };
        if (asked != null && IsEngineObject(asked.Type) && !IsFresh(asked))
            context.ReportDiagnostic(Diagnostic.Create(rule, asked.Syntax.GetLocation(), how, asked.Syntax));
    }

    private static bool AsksForNull(IPatternOperation pattern) => pattern switch
    {
        INegatedPatternOperation negated => AsksForNull(negated.Pattern),
        IBinaryPatternOperation both => AsksForNull(both.LeftPattern) || AsksForNull(both.RightPattern),
        IRecursivePatternOperation shape => SymbolEqualityComparer.Default.Equals(shape.InputType, shape.NarrowedType),
        _ => pattern is IConstantPatternOperation,
    };

    private static bool IsEngineObject(ITypeSymbol? type) => type switch
    {
        null => false,
        ITypeParameterSymbol parameter => parameter.ConstraintTypes.Any(IsEngineObject),
        _ => type.Name == "EngineObject" || IsEngineObject(type.BaseType),
    };

    /// <summary>
    /// Also a parent, and what is looked up like <c>Camera.Main</c>. The methods of lists and dictionaries don't count: they hand
    /// out what was kept.
    /// </summary>
    private static bool IsFresh(IOperation value) => value switch
    {
        IInvocationOperation call => call.TargetMethod.ContainingAssembly.Name.StartsWith("KeepTheLamp", StringComparison.Ordinal),
        IPropertyReferenceOperation { Property: { IsStatic: true, SetMethod: null } or { Name: "Parent" } } => true,
        IConditionalAccessOperation access => IsFresh(access.WhenNotNull),
        IConversionOperation conversion => IsFresh(conversion.Operand),
        _ => false,
    };
}
