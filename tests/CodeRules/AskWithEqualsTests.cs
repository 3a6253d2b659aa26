/*
 * Compiles a tiny class around each expression and runs the AskWithEquals analyzer over it.
 * Questions that go past the equality operator are refused when they are put to a stored Node, but
 * allowed on what a call has just returned.
 */
using Convoy.CodeRules;
using Microsoft.CodeAnalysis;
using Microsoft.CodeAnalysis.CSharp;
using Microsoft.CodeAnalysis.Diagnostics;

namespace Convoy.Tests;

public sealed class AskWithEqualsTests
{
    /// <summary>
    /// The runtime lists the assemblies of the running test process here, so the sample can use the
    /// engine's types as the tests do.
    /// </summary>
    static readonly MetadataReference[] references =
        [.. ((string)AppContext.GetData("TRUSTED_PLATFORM_ASSEMBLIES")!).Split(Path.PathSeparator).Select(file => MetadataReference.CreateFromFile(file))];

    [Theory]
    [InlineData("kept == null", false)]
    [InlineData("kept is null", true)]
    [InlineData("kept is not null", true)]
    [InlineData("kept is { } found", true)]
    [InlineData("kept is Node", true)]
    [InlineData("kept is { Active: true }", true)]
    [InlineData("kept switch { Node => 1, _ => 0 }", true)]
    [InlineData("kept.Alive() is { Active: true }", false)]
    [InlineData("kept.Alive()?.Name", false)]
    [InlineData("kept?.Name", true)]
    [InlineData("kept ?? other", true)]
    [InlineData("kept ??= other", true)]
    [InlineData("kept!.Get<Text>()?.Content", false)]               // just given, it is alive
    [InlineData("kept!.Name?.Length", false)]                       // a string can't be destroyed
    public async Task A_stored_engine_object_must_be_null_checked_with_the_equality_operator(string question, bool refused)
    {
        var code = CSharpSyntaxTree.ParseText($"using Convoy.Engine; class Asker {{ Node? kept, other; object? Ask() => {question}; }}");
        var compilation = CSharpCompilation.Create("asked", [code], references,
            new(OutputKind.DynamicallyLinkedLibrary, nullableContextOptions: NullableContextOptions.Enable));
        // An expression that doesn't compile might yield no finding, and a case that expects none
        // would then pass for the wrong reason.
        Assert.DoesNotContain(compilation.GetDiagnostics(), fault => fault.Severity == DiagnosticSeverity.Error);
        var found = await compilation.WithAnalyzers([new AskWithEquals()]).GetAnalyzerDiagnosticsAsync();
        // A refused expression must be reported once; a second report for the same question fails
        // too.
        Assert.Equal(refused ? ["CONVOY1"] : [], found.Select(fault => fault.Id));
    }
}
