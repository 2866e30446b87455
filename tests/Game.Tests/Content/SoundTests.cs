/*
 * Checks the sounds themselves: that names in code and tables have an effect, that takes keep to
 * the loudness of their kind, that music is long enough, and that no two effects sound alike.
 * SoundSurvey and SoundPrint do the measuring. Each test collects its findings in faults and has
 * to end with AssertNone, or they would go unnoticed.
 */
namespace KeepTheLamp.Tests.Content;

/// <summary>
/// A new instance for each test gives each its own faults, so findings of one can't fail another.
/// </summary>
[FixtureLifeCycle(LifeCycle.InstancePerTestCase)]
public sealed class SoundTests
{
    private readonly Faults faults = new();

    private static IEnumerable<string> Effects => Resources.Folder.Files
        .Where(file => file.StartsWith("Sound/Fx/", StringComparison.Ordinal))
        .Select(file => Path.GetFileNameWithoutExtension(file))
        .Order();

    [Test]
    public void Whatever_is_asked_for_can_be_heard()
    {
        // Has to come before the first use of SoundConfig below, which reads the loaded tables.
        TestTables.Load();
        foreach (var name in Enum.GetNames<SoundManger.FX>().Where(name => name != "NONE"))
            faults.NeedOneOf("SoundManger.FX", name, Effects, "effect");

        foreach (var weapon in SoundConfig.Instance.GetWeaponInfos())
            foreach (var name in new[] { weapon.sound_atk, weapon.sound_hit, weapon.sound_hit2 }.Where(name => name != ""))
                faults.NeedOneOf("Tables/Sound.json weaponsound " + weapon.ID, name, Effects, "effect");
        foreach (var item in SoundConfig.Instance.GetItemInfos())
            faults.NeedOneOf("Tables/Sound.json itemsound " + item.ID, item.common, Effects, "effect");
        foreach (var row in SoundConfig.Instance.volume)
            faults.NeedOneOf("Tables/Sound.json volume", row.name, Effects, "effect");
        faults.AssertNone();
    }

    [Test]
    public void Every_effect_is_as_loud_as_its_kind_also_on_a_laptop()
    {
        // Fault gives the first rule that a take breaks, or null. For a kind with the level -20, a
        // take may measure from -21.5 to -18.5.
        foreach (var take in SoundSurvey.Takes)
            if (take.Fault is { } fault) faults.Add(take.Path + ".patch", fault);
        faults.AssertNone();
    }

    [Test]
    public void Every_occasion_has_music_that_lasts()
    {
        // Opened before the game, so it is there while the game starts, and disposed after it, as
        // usings end in reverse order.
        using var log = new HeardLog();
        using var game = new TestGame();
        var music = typeof(SoundManger).GetFields().Where(field => field.FieldType == typeof(AudioClip));
        // The pattern also fails for a field that is null, so an occasion without a clip is
        // reported like one that is too short.
        foreach (var field in music)
            faults.Need("Prefab/Sound/SoundManger.xml " + field.Name,
                field.GetValue(SoundManger.instance) is AudioClip { Length: > 40f }, "needs at least 40 seconds of music");
        foreach (var fault in log.Errors) faults.Add("Sound/Music", fault);
        faults.AssertNone();
    }

    [Test]
    public void Every_effect_can_be_told_from_the_others()
    {
        // A mean difference in decibels, as DistanceTo gives it; a pair at exactly 7 still counts
        // as too similar.
        const float JustTellable = 7f;

        var prints = Effects.Select(name => (Name: name, Print: SoundPrint.Of(Resources.Load<AudioClip>("Sound/Fx/" + name)!))).ToList();
        // Compares each pair once: with three effects 0-1, 0-2 and 1-2. The fault names the later
        // file in the list and says which earlier one it resembles.
        for (var i = 0; i < prints.Count; i++)
            foreach (var (name, print) in prints.Skip(i + 1))
                faults.Need($"Sound/Fx/{name}.patch", print.DistanceTo(prints[i].Print) > JustTellable, $"sounds like {prints[i].Name}");
        faults.AssertNone();
    }
}
