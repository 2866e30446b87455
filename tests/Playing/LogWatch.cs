using NUnit.Framework.Interfaces;

[assembly: KeepTheLamp.Engine.Tests.LogWatch]

namespace KeepTheLamp.Engine.Tests;

/// <summary>
/// Fails every test in which an error or exception is logged that the test didn't expect. Without this, tests wouldn't notice such faults,
/// since the game only logs them and goes on. It includes set-up and tear-down.
/// </summary>
[AttributeUsage(AttributeTargets.Assembly)]
public sealed class LogWatch : Attribute, ITestAction
{
    private const int MostShown = 5;

    private static readonly Lock gate = new();
    private static readonly List<LogMessage> faults = [];
    private static readonly HashSet<LogMessage> excused = [];
    private static readonly List<string> expected = [];

    public ActionTargets Targets => ActionTargets.Test;

    /// <summary>Expects an error or exception with these words in this test, in any letter case. The test fails if none comes.</summary>
    public static void Expect(string words) => expected.Add(words);

    public void BeforeTest(ITest test) => Log.Received.Add(Hear);

    public void AfterTest(ITest test)
    {
        Log.Received.Remove(Hear);
        var complaints = string.Join('\n', TakeComplaints().Take(MostShown));
        if (complaints == "") return;

        // A test that has failed by itself keeps its own message; the log often tells why.
        if (TestContext.CurrentContext.Result.Outcome.Status == TestStatus.Passed) Assert.Fail(complaints);
        else TestContext.Out.WriteLine(complaints);
    }

    internal static void Excuse(LogMessage message) => excused.Add(message);

    internal static List<string> TakeComplaints()
    {
        lock (gate)
        {
            var surprises = faults.Except(excused)
                .Where(fault => !expected.Exists(words => Says(fault, words))).DistinctBy(fault => fault.Text);
            var missed = expected.Where(words => !faults.Exists(fault => Says(fault, words)));
            List<string> complaints =
            [
                .. surprises.Select(fault => $"Unexpected in the log: {fault.Text}\n{WhereFrom(fault)}"),
                .. missed.Select(words => $"Expected in the log, but not there: {words}"),
            ];
            faults.Clear();
            excused.Clear();
            expected.Clear();
            return complaints;
        }
    }

    private static void Hear(LogMessage message)
    {
        if (message.Kind is LogKind.Info or LogKind.Warning) return;
        lock (gate) faults.Add(message);
    }

    private static bool Says(LogMessage fault, string words) => fault.Text.Contains(words, StringComparison.OrdinalIgnoreCase);

    private static string WhereFrom(LogMessage fault) =>
        string.Join(
            '\n', fault.Stack.Split('\n').Where(line => line.Contains("KeepTheLamp") && !line.Contains("Engine.Log.")).Take(MostShown));
}
