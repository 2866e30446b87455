namespace KeepTheLamp.LocalServer;

/// <summary>
/// One thing that the server knows about, such as the bag. Its public fields are saved, and its methods marked with
/// <see cref="AnswersAttribute"/> answer the game. A new topic needs nothing but its class. It is made on another thread, so the first
/// values of its fields must not ask the game. Class and fields are saved by their names: renaming one costs the players what it held.
/// </summary>
internal abstract class Topic
{
    internal GameServer Server { get; set; }

    /// <inheritdoc cref="Days.Stamp"/>
    protected int Today => The<Days>().Stamp;

    protected T The<T>() where T : Topic => Server.The<T>();
}

/// <summary>Marks a method that takes the request of this command and gives its answer.</summary>
[AttributeUsage(AttributeTargets.Method)]
internal sealed class AnswersAttribute(short commandId) : Attribute
{
    public short CommandId => commandId;
}
