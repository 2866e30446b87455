namespace KeepTheLamp.Engine;

/// <summary>How serious a message of the log is. Error reports carry these numbers.</summary>
public enum LogKind { Error = 0, Assertion = 1, Warning = 2, Info = 3, Exception = 4 }

public readonly record struct LogMessage(LogKind Kind, string Text, string Stack);

/// <summary>The one log of the program. Never write tokens, signatures, legal names or payment data to it.</summary>
public static class Log
{
    /// <summary>Sent with every message, to the console, the error reports and the tests.</summary>
    public static readonly Signal<LogMessage> Received = new();

    public static void Info(string text) => Write(LogKind.Info, text, "");

    public static void Warning(string text) => Write(LogKind.Warning, text, "");

    public static void Error(string text) => Write(LogKind.Error, text, Environment.StackTrace);

    public static void Exception(Exception exception) =>
        Write(LogKind.Exception, $"{exception.GetType().Name}: {exception.Message}", exception.StackTrace ?? "");

    public static void Assert(bool holds, string text)
    {
        if (!holds) Write(LogKind.Assertion, text, Environment.StackTrace);
    }

    private static void Write(LogKind kind, string text, string stack) => Received.Send(new LogMessage(kind, text, stack));
}
