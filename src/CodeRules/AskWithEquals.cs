using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Convoy.CodeRules;

/// <summary>
/// A destroyed object reads as none to == alone. Every other question about a kept reference to one breaks the build; what
/// a call has just given is alive and may be asked in any way.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class AskWithEquals : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor rule = new("CONVOY1", "Ask with ==",
        "'{0}' may be destroyed, which '{1}' does not see: ask with == null", "Engine", DiagnosticSeverity.Error, isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [rule];

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSyntaxNodeAction(Check, SyntaxKind.ConditionalAccessExpression, SyntaxKind.CoalesceExpression,
            SyntaxKind.CoalesceAssignmentExpression, SyntaxKind.IsPatternExpression);
    }

    static void Check(SyntaxNodeAnalysisContext context)
    {
        var (asked, form) = context.Node switch
        {
            ConditionalAccessExpressionSyntax access => (access.Expression, "?."),
            BinaryExpressionSyntax choice => (choice.Left, "??"),
            AssignmentExpressionSyntax choice => (choice.Left, "??="),
            IsPatternExpressionSyntax test when AsksForNone(test.Pattern) => (test.Expression, $"is {test.Pattern}"),
            _ => default,
        };
        if (asked is null or InvocationExpressionSyntax || !IsEngineObject(context.SemanticModel.GetTypeInfo(asked).Type)) return;
        context.ReportDiagnostic(Diagnostic.Create(rule, asked.GetLocation(), asked, form));
    }

    static bool AsksForNone(PatternSyntax pattern) => pattern switch
    {
        UnaryPatternSyntax not => AsksForNone(not.Pattern),
        ConstantPatternSyntax constant => constant.Expression.IsKind(SyntaxKind.NullLiteralExpression),
        RecursivePatternSyntax any => any is { Type: null, PositionalPatternClause: null, PropertyPatternClause.Subpatterns.Count: 0 },
        _ => false,
    };

    static bool IsEngineObject(ITypeSymbol? type)
    {
        for (; type is not null; type = type.BaseType)
            if (type is { Name: "EngineObject", ContainingNamespace.Name: "Engine" }) return true;
        return false;
    }
}
