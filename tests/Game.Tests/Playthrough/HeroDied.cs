namespace KeepTheLamp.Tests.Playthrough;

/// <summary>Ends whatever the bot was doing. Within <see cref="Starting.Survive"/> it plays on.</summary>
public sealed class HeroDied(Diary diary) : Exception($"The hero has died.\n{diary.LastSteps}");
