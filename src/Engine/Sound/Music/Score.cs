/*
 * Turns the lines of a text into one list of notes timed in seconds, which MusicStream then plays.
 * Read takes the lines in order and remembers what they set: the tempo, the players, the sections
 * and the section being written. A play line turns its sections into notes at once, so the tempo,
 * players and bars it needs must stand above it. Parse is the only way to get a score, and it
 * sorts the notes once all lines are read.
 */
namespace KeepTheLamp.Engine;

/// <summary>A piece of music as text; how to write one stands in content/Sound/README.md.</summary>
internal sealed class Score
{
    private readonly Func<string, SoundPatch> findInstrument;
    private readonly Dictionary<string, ScorePlayer> players = [];
    private readonly Dictionary<string, ScoreSection> sections = [];
    private readonly List<ScoreNote> notes = [];
    /// <summary>
    /// Stays the same until the next section line, even when play lines come between.
    /// </summary>
    private ScoreSection? writing;
    private float secondsPerBar = 2f;
    private float beatsPerBar = 4f;

    private Score(Func<string, SoundPatch> findInstrument) => this.findInstrument = findInstrument;

    /// <summary>One round in seconds.</summary>
    public float Length { get; private set; }

    public float Gain { get; private set; } = 0.5f;
    public float RoomSeconds { get; private set; } = 2f;
    public float RoomDark { get; private set; } = 0.5f;

    /// <summary>In the order in which they begin.</summary>
    public IReadOnlyList<ScoreNote> Notes => notes;

    /// <param name="findInstrument">Gives the patch of a name, or throws a <see cref="FormatException"/>.</param>
    /// <exception cref="FormatException">Names the file, the line and what is wrong with it.</exception>
    public static Score Parse(string file, string text, Func<string, SoundPatch> findInstrument)
    {
        var score = new Score(findInstrument);
        SoundText.ReadLines(file, text, score.Read);
        // Sections give their notes player by player, so the starts jump back and forth.
        // MusicStream walks through the list in order and stops at the first note that isn't due
        // yet.
        score.notes.Sort((one, other) => one.Start.CompareTo(other.Start));
        return score.notes.Count > 0 ? score : throw new FormatException($"{file}: nothing is played");
    }

    private void Read(string line)
    {
        var words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        switch (words)
        {
            case ["tempo", var beats, .. var perBar]:
                if (perBar.Length > 0) beatsPerBar = FieldValue.Number(perBar[0]);
                // "tempo 90 3" gives 60 / 90 * 3 = 2 seconds a bar. Without the second number, the
                // beats set before still count, at first 4.
                secondsPerBar = 60f / FieldValue.Number(beats) * beatsPerBar;
                break;
            case ["gain", var gain]:
                // Counts for the whole piece, as the room does: the last such line wins, even for
                // sections played above it.
                Gain = FieldValue.Number(gain);
                break;
            case ["room", var seconds, var dark]:
                RoomSeconds = FieldValue.Number(seconds);
                RoomDark = FieldValue.Number(dark);
                break;
            case ["player", var name, var instrument, .. var settings]:
                // Bars hold on to the player they were added with, so a second line with the same
                // name changes only the bars below it.
                players[name] = Player(instrument, settings);
                break;
            case ["section", var name, .. var loudness]:
                sections[name] = writing = new ScoreSection(loudness.Length > 0 ? loudness[0] : "1");
                break;
            case ["play", .. var names]:
                foreach (var name in names) Play(name);
                break;
            default:
                if (writing == null) throw new FormatException("notes stand in a section");
                // What stands before the first "|" is the name. Empty bars are dropped, so a
                // closing "|" adds none, and a silent bar has to be written as "-".
                var bars = line.Split('|').Skip(1).Select(bar => bar.Trim()).Where(bar => bar.Length > 0);
                if (words[0] == "chords") writing.AddChords(bars);
                else writing.AddBars(
                    players.GetValueOrDefault(words[0]) ?? throw new FormatException($"there is no player \"{words[0]}\""), bars);
                break;
        }
    }

    private ScorePlayer Player(string instrument, string[] settings)
    {
        var (gain, pan, room, lowest) = (1f, 0f, 0.25f, 60);
        foreach (var setting in settings)
            switch (setting.Split('='))
            {
                case ["gain", var value]: gain = FieldValue.Number(value); break;
                case ["pan", var value]: pan = FieldValue.Number(value); break;
                case ["room", var value]: room = FieldValue.Number(value); break;
                case ["from", var note]: lowest = ScoreText.Note(note); break;
                default: throw new FormatException($"a player has no \"{setting}\"");
            }
        return new ScorePlayer(findInstrument(instrument), gain, pan, room, lowest);
    }

    /// <param name="name">"A" as it is written, "A+2" two half tones higher.</param>
    private void Play(string name)
    {
        var parts = name.Split('+');
        var section = sections.GetValueOrDefault(parts[0]) ?? throw new FormatException($"there is no section \"{parts[0]}\"");
        // Length is still the end of everything played so far, and so the start of this section;
        // it may grow only afterwards. With bars of 2 seconds, a first section of 4 bars fills 0
        // to 8, and the next one begins at 8.
        notes.AddRange(section.Notes(Length, secondsPerBar, parts.Length > 1 ? (int)FieldValue.Number(parts[1]) : 0));
        Length += section.Bars * secondsPerBar;
    }
}
