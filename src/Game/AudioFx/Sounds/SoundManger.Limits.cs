namespace KeepTheLamp;

/// <summary>How much may sound at once. What kind of sound a clip is, its name says.</summary>
public sealed partial class SoundManger
{
    // Sound settings, by their place in the table.
    private const int AttacksAtOneDistance = 7, CannonsOfOneKind = 8, CriesOfTheHit = 11, AllAtOnce = 13;

    // The same clip twice at once is no second sound, only a louder one. Of a crowd one hears that it walks, not every foot.
    private const float OneMoment = 0.05f, OneStepOfACrowd = 0.15f;

    /// <summary>When each clip began last.</summary>
    private readonly Dictionary<string, double> begun = [];

    /// <summary>Attacks that sound now, by their distance.</summary>
    public readonly Dictionary<int, short> AttackAudioDict = new(4);

    /// <summary>Cannons that sound now, by their clip.</summary>
    public readonly Dictionary<string, short> DFWeaponDict = new() { ["Gatling"] = 0, ["Pao"] = 0, ["Rocket"] = 0, ["Arrow"] = 0 };

    /// <summary>All effects that sound now.</summary>
    public int ClipCount;

    /// <summary>Those of them that tell of a hit.</summary>
    public int BeatenCount;

    /// <summary>Counts the scenes: whatever began to sound in an earlier one is no longer counted.</summary>
    public int Round { get; private set; }

    public static bool CheckIsAttackClip(string clipName) =>
        Has(clipName, "attack") || (Has(clipName, "skill") && !Has(clipName, "npc"));

    /// <summary>The heroes are always heard.</summary>
    public static bool CheckIsBeatenClip(string clipName) =>
        (Has(clipName, "beaten") || Has(clipName, "hit"))
        && !Has(clipName, "david") && !Has(clipName, "coach") && !Has(clipName, "lisa") && !Has(clipName, "npc");

    /// <summary>Counts the clip, or refuses it. This and the next two let all clips of other kinds pass.</summary>
    public bool AttackLimit(int level, string clipName)
    {
        if (!CheckIsAttackClip(clipName)) return true;

        var count = AttackAudioDict.GetValueOrDefault(level);
        if (count >= Setting(AttacksAtOneDistance)) return false;

        AttackAudioDict[level] = ++count;
        return true;
    }

    public bool DFWeaponLimit(string clipName)
    {
        if (!DFWeaponDict.TryGetValue(clipName, out var count)) return true;
        if (count >= Setting(CannonsOfOneKind)) return false;

        DFWeaponDict[clipName] = ++count;
        return true;
    }

    public bool BeatenLimit(string clipName)
    {
        if (!CheckIsBeatenClip(clipName)) return true;
        if (BeatenCount >= Setting(CriesOfTheHit)) return false;

        BeatenCount++;
        return true;
    }

    /// <summary>Gives back the place that a clip took.</summary>
    public void UpdateLimitList(string clipName, int level)
    {
        if (CheckIsAttackClip(clipName))
        {
            if (AttackAudioDict.GetValueOrDefault(level) > 0) AttackAudioDict[level]--;
        }
        else if (DFWeaponDict.ContainsKey(clipName)) DFWeaponDict[clipName]--;
        else if (CheckIsBeatenClip(clipName)) BeatenCount--;
    }

    /// <summary>A new scene begins in silence.</summary>
    public void Clear()
    {
        Round++;
        AttackAudioDict.Clear();
        foreach (var weapon in DFWeaponDict.Keys) DFWeaponDict[weapon] = 0;
        ClipCount = 0;
        BeatenCount = 0;
        lastClipName = "";
        tickCount = 0f;
    }

    /// <summary>To be asked before the clip takes a place, which it would never give back.</summary>
    private bool HasJustBegun(string clipName) =>
        begun.TryGetValue(clipName, out var start)
        && Time.RealNow - start < (clipName == nameof(FX.ZombieMove) ? OneStepOfACrowd : OneMoment);

    private bool IsCrowded(string clipName) =>
        ClipCount >= Setting(AllAtOnce)
        && !CheckIsAttackClip(clipName) && !CheckIsBeatenClip(clipName) && !DFWeaponDict.ContainsKey(clipName);

    /// <summary>A clip of two kinds counts as the first of them only, since it gives back one place.</summary>
    private bool TakePlace(int level, string clipName) =>
        CheckIsAttackClip(clipName) ? AttackLimit(level, clipName)
        : DFWeaponDict.ContainsKey(clipName) ? DFWeaponLimit(clipName)
        : BeatenLimit(clipName);

    private static bool Has(string clipName, string part) => clipName.Contains(part, StringComparison.OrdinalIgnoreCase);
}
