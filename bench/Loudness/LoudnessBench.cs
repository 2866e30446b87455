using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Content;
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Bench.Loudness;

/// <summary>
/// How loud the game is in each of its scenes, and each kind of effect beside the player. Sound can only be switched on or off, so
/// whoever has set his loudspeakers in a quiet house should not jump at the first fight.
/// </summary>
internal static class LoudnessBench
{
    private const double HighestPeak = -1;

    /// <param name="only">The beginning of a scene's name, or nothing for all scenes and effects.</param>
    /// <param name="recording">A file that keeps what the last scene sounded like: floats, left and right in turn.</param>
    public static void Run(string only, string? recording)
    {
        Console.WriteLine("scene                             LUFS  loudest  peak dBFS");
        foreach (var scene in Scene.All.Where(scene => scene.Name.StartsWith(only, StringComparison.Ordinal))) Play(scene, recording);
        if (only != "") return;

        Kinds();
        Music();
    }

    private static void Play(Scene scene, string? recording)
    {
        using var game = new LoggedInGame();
        using var microphone = new Microphone(game, recording);
        scene.Prepare(game);
        Dice.Seed(1);
        microphone.Begin();
        scene.Play(game, new Bot(game));

        var faults = new List<string>();
        if (microphone.Whole < scene.Softest) faults.Add($"softer than {scene.Softest}");
        if (microphone.Whole > scene.Loudest) faults.Add($"louder than {scene.Loudest}");
        if (microphone.Peak > HighestPeak + 0.05) faults.Add("peaks too high");
        if (microphone.Doubles.Count > 0) faults.Add($"begin twice at once: {string.Join(", ", microphone.Doubles.Distinct())}");
        Report($"{scene.Name,-32} {microphone.Whole,5:0.0}  {microphone.Loudest,7:0.0}  {microphone.Peak,9:0.0}", faults);
    }

    private static void Kinds()
    {
        Console.WriteLine("\nkind of effect    its loudest 0.4 s   lost on a laptop, dB");
        foreach (var kind in SoundSurvey.Takes.GroupBy(take => take.Kind).OrderBy(kind => SoundLevels.Named(kind.Key)))
        {
            var (softest, loudest) = (kind.Min(take => take.Loudness), kind.Max(take => take.Loudness));
            Report($"{kind.Key,-16} {softest,8:0.0} to {loudest:0.0}   {kind.Max(take => take.LossOnLaptop),18:0.0}",
                kind.Where(take => take.Fault != null).Select(take => $"{Path.GetFileName(take.Path)} {take.Fault}"));
        }
    }

    private static void Music()
    {
        Console.WriteLine("\nmusic                  LUFS  loudest");
        foreach (var path in SoundSurvey.Music)
        {
            var (music, meter) = (Resources.Load<AudioClip>(path)!, new LoudnessMeter());
            meter.Hear(music.Listen());
            Report($"{music.Name,-21} {meter.Whole,5:0.0}  {meter.Loudest,7:0.0}",
                SoundSurvey.FindWhistle(music) is { } whistle ? [whistle] : []);
        }
    }

    private static void Report(string line, IEnumerable<string> faults)
    {
        var text = string.Join("; ", faults);
        Console.WriteLine(text == "" ? line : $"{line}  FAULT: {text}");
        if (text != "") Environment.ExitCode = 1;
    }
}
