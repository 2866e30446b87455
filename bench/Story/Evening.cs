namespace KeepTheLamp.Bench.Story;

/// <summary>What a day of the story was filled with.</summary>
/// <param name="New">Places that were won for the first time.</param>
/// <param name="Again">Fights for places that were won already.</param>
internal sealed record Evening(double Minutes, int New, int Again, int Swept);
