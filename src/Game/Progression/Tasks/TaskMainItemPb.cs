namespace KeepTheLamp;

/// <summary>An entry of the log on the wall.</summary>
/// <param name="timeMark">When it was written, in seconds since 1970 by the server's calendar.</param>
public sealed record TaskMainItemPb(int id, long timeMark);
