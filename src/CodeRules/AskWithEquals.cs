/*
 * Reports an error where a stored engine object is tested with ?., ??, ??=, is or switch instead
 * of ==. Initialize subscribes Check to those syntax kinds. Check picks out the tested expression
 * and the form of the test, then asks IsFresh, which looks at syntax only, and IsEngineObject,
 * which looks at the type. Nothing is kept between calls, so Check can run on several threads at
 * once.
 */
using System.Collections.Immutable;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.CSharp.Syntax;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Convoy.CodeRules;

/// <summary>
/// Only == sees that an object is destroyed. Every other null or type test on a stored reference breaks the build. The result
/// of a call, such as <c>Alive()</c>, and <c>this</c> may be tested in any way.
/// </summary>
[DiagnosticAnalyzer(LanguageNames.CSharp)]
public sealed class AskWithEquals : DiagnosticAnalyzer
{
    static readonly DiagnosticDescriptor rule = new("CONVOY1", "Ask with ==",
        "'{0}' may be destroyed, which '{1}' does not see: use == null, or test {0}.Alive()", "Engine", DiagnosticSeverity.Error,
        isEnabledByDefault: true);

    public override ImmutableArray<DiagnosticDescriptor> SupportedDiagnostics => [rule];

    public override void Initialize(AnalysisContext context)
    {
        context.ConfigureGeneratedCodeAnalysis(GeneratedCodeAnalysisFlags.None);
        context.EnableConcurrentExecution();
        context.RegisterSyntaxNodeAction(Check, SyntaxKind.ConditionalAccessExpression, SyntaxKind.CoalesceExpression,
            SyntaxKind.CoalesceAssignmentExpression, SyntaxKind.IsPatternExpression, SyntaxKind.IsExpression, SyntaxKind.SwitchExpression,
            SyntaxKind.SwitchStatement);
    }

    static void Check(SyntaxNodeAnalysisContext context)
    {
        // BinaryExpressionSyntax stands for both ?? and a plain type test, so the operator's own
        // text names the form. A test such as `is var x` falls to the default, which leaves asked
        // null and reports nothing.
        var (asked, form) = context.Node switch
        {
            ConditionalAccessExpressionSyntax access => (access.Expression, "?."),
            BinaryExpressionSyntax binary => (binary.Left, binary.OperatorToken.Text),
            AssignmentExpressionSyntax choice => (choice.Left, "??="),
            IsPatternExpressionSyntax { Pattern: not VarPatternSyntax } test => (test.Expression, $"is {test.Pattern}"),
            SwitchExpressionSyntax choice => (choice.GoverningExpression, "switch"),
            SwitchStatementSyntax choice => (choice.Expression, "switch"),
            _ => default,
        };
        if (asked is null || IsFresh(asked) || !IsEngineObject(context.SemanticModel.GetTypeInfo(asked).Type)) return;
        context.ReportDiagnostic(Diagnostic.Create(rule, asked.GetLocation(), asked, form));
    }

    /// <summary>
    /// In a chain the last link decides: `a?.B()` ends in a call and counts as fresh, `a?.b` ends
    /// in a stored member and does not.
    /// </summary>
    static bool IsFresh(ExpressionSyntax expression) => expression switch
    {
        ConditionalAccessExpressionSyntax access => IsFresh(access.WhenNotNull),
        _ => expression is InvocationExpressionSyntax or ThisExpressionSyntax,
    };

    static bool IsEngineObject(ITypeSymbol? type)
    {
        // A type parameter has no base type to climb, so its constraints are searched, also
        // through other parameters: with T : U and U : EngineObject, T counts.
        if (type is ITypeParameterSymbol parameter) return parameter.ConstraintTypes.Any(IsEngineObject);
        for (; type is not null; type = type.BaseType)
            if (type is { Name: "EngineObject", ContainingNamespace.Name: "Engine" }) return true;
        return false;
    }
}
