using System.Collections.Concurrent;
using System.Reflection;
using System.Runtime.CompilerServices;
using Xunit.Sdk;

[assembly: Convoy.Tests.LoggedErrors]

namespace Convoy.Tests;

/// <summary>Collects the errors that a test logs, in all its worlds, and fails it for those that it has not taken.</summary>
[AttributeUsage(AttributeTargets.Assembly)]
sealed class LoggedErrors : BeforeAfterTestAttribute
{
    const int shownErrors = 5;

    /// <summary>One queue for each test, so that a test whose constructor throws leaves nothing to the next.</summary>
    static readonly AsyncLocal<ConcurrentQueue<string>> ofTest = new();

    static bool isInTestMethod;

    public static ConcurrentQueue<string> Pending => ofTest.Value ??= [];

    [ModuleInitializer]
    internal static void Listen() => Log.ErrorAdded += error => Pending.Enqueue(error);

    public override void Before(MethodInfo test)
    {
        ofTest.Value ??= [];                                        // now, so that the threads which the test starts share it
        isInTestMethod = true;
    }

    public override void After(MethodInfo test)
    {
        isInTestMethod = false;
        Check();
    }

    public static List<string> Take()
    {
        List<string> errors = [];
        while (Pending.TryDequeue(out string? error)) errors.Add(error);
        return errors;
    }

    /// <summary>
    /// Inside a test method this waits for the method's end: an exception from a using statement would replace the test's own
    /// failure, whereas xUnit reports both if it comes later.
    /// </summary>
    public static void Check()
    {
        if (isInTestMethod || Take() is not [_, ..] errors) return;
        Assert.Fail($"{errors.Count} unexpected error(s) logged:\n{string.Join('\n', errors.Distinct().Take(shownErrors))}");
    }
}
