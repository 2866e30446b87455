namespace KeepTheLamp.Look;

/// <summary>What went wrong while drawing. After any of it the program ends with a failure.</summary>
internal static class Faults
{
    public static void Tell(string fault)
    {
        Console.Error.WriteLine(fault);
        Environment.ExitCode = 1;
    }

    public static void Hear(LogMessage message)
    {
        if (message.Kind == LogKind.Warning) Console.WriteLine(message.Text);
        else if (message.Kind == LogKind.Exception) Tell($"{message.Text}\n{message.Stack}");
        else if (message.Kind != LogKind.Info) Tell(message.Text);
    }
}
