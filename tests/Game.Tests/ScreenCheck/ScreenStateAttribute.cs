namespace KeepTheLamp.Tests;

/// <summary>
/// On a static method that takes a <see cref="LoggedInGame"/>, fills it with something believable and opens a screen as the
/// game does. The method is called like the screen, dialog or scene; a further state adds words: <c>BagDialog_empty</c>.
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class ScreenStateAttribute : Attribute;
