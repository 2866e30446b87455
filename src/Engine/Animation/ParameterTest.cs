/*
 * Turns condition text into tests that hold a parameter's index and a number, so that checking
 * them needs no names. A parameter must be in the machine before a text that names it is parsed.
 */
namespace KeepTheLamp.Engine;

/// <summary>
/// One test of a parameter, as conditions write it: "isWeak", "!isWeak", "grip=drill", "IronIndex!=-1", "lean>5" or "lean&lt;5".
/// </summary>
internal readonly record struct ParameterTest(int Parameter, string Sign, float Value)
{
    /// <summary>
    /// Find takes the first sign that the word contains, so "!=" must stand before "=": otherwise
    /// "IronIndex!=-1" would look for a parameter "IronIndex!".
    /// </summary>
    private static readonly string[] signs = ["!=", "=", ">", "<"];

    /// <exception cref="FormatException">Says what is wrong with the text.</exception>
    public static ParameterTest[] ParseAll(string text, StateMachine machine) =>
        Array.ConvertAll(MachineElement.Split(text), word => Parse(word, machine));

    public static int IndexOf(string parameter, StateMachine machine) => machine.IndexOfParameter(parameter) is >= 0 and var index
        ? index
        : throw new FormatException($"there is no parameter \"{parameter}\""
            + Nearest.Hint(parameter, machine.Parameters.Select(known => known.Name)));

    public bool HoldsFor(float value) => Sign switch
    {
        "=" => value == Value,
        "!=" => value != Value,
        ">" => value > Value,
        _ => value < Value,
    };

    private static ParameterTest Parse(string word, StateMachine machine)
    {
        // Without a sign, "isWeak" holds at exactly 1 and "!isWeak" at 0, so a value of 2 meets
        // neither.
        if (Array.Find(signs, word.Contains) is not { } sign)
            return new(IndexOf(word.TrimStart('!'), machine), "=", word[0] == '!' ? 0 : 1);

        var sides = word.Split(sign, 2);
        var index = IndexOf(sides[0], machine);
        return new(index, sign, machine.Parameters[index].Parse(sides[1]));
    }
}
