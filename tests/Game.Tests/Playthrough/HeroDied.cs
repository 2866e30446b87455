namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Thrown when the hero dies, which ends the present skill. Within <see cref="Starting.Survive"/> the bot plays on.</summary>
public sealed class HeroDied(Diary diary) : Exception($"The hero has died.\n{diary.LastSteps}");
