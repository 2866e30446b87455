/*
 * Keeps one float for each of the machine's parameters, at the same index, so that tests and
 * triggers reach it without a name. Playback clears triggers here and asks Choose which clip fits
 * the present values. The array is sized once, so the machine must have all its parameters before.
 */
namespace KeepTheLamp.Engine;

/// <summary>The present values of one animator's parameters.</summary>
internal sealed class ParameterValues
{
    private readonly StateMachine machine;
    private readonly float[] values;

    public ParameterValues(StateMachine machine, string firstValues)
    {
        this.machine = machine;
        values = [.. machine.Parameters.Select(parameter => parameter.First)];
        try
        {
            // ParseAll finishes before the first value is set, so one faulty word leaves them all
            // at the machine's first values.
            foreach (var first in ParameterTest.ParseAll(firstValues, machine)) values[first.Parameter] = first.Value;
        }
        catch (FormatException fault)
        {
            Log.Error($"{machine.Name}, values: {fault.Message}");
        }
    }

    public float this[int index] { get => values[index]; set => values[index] = value; }

    public float Get(string name) => machine.IndexOfParameter(name) is >= 0 and var index ? values[index] : 0;

    /// <returns>False when there is no such parameter.</returns>
    public bool Set(string name, float value)
    {
        var index = machine.IndexOfParameter(name);
        if (index >= 0) values[index] = value;
        return index >= 0;
    }

    public void ResetTriggers()
    {
        for (var i = 0; i < values.Length; i++)
        {
            if (machine.Parameters[i].IsTrigger) values[i] = 0;
        }
    }

    public bool Meet(ParameterTest[] conditions)
    {
        foreach (var condition in conditions)
        {
            if (!condition.HoldsFor(values[condition.Parameter])) return false;
        }
        return true;
    }

    /// <summary>
    /// The first choice that fits wins, and one without conditions always fits, so it hides those
    /// after it.
    /// </summary>
    public ClipChoice? Choose(ClipChoice[] choices)
    {
        foreach (var choice in choices)
        {
            if (Meet(choice.Conditions)) return choice;
        }
        return null;
    }
}
