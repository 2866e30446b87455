namespace KeepTheLamp;

/// <summary>
/// The program that the game runs in. It knows the store with its accounts, payments and adverts, and answers later,
/// with messages to <see cref="GameSDK"/>.
/// </summary>
public interface IHostActivity
{
    /// <summary>Calls one of its methods by name. One that it doesn't have does nothing.</summary>
    object? Call(string method, params object[] arguments);
}
