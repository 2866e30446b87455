namespace KeepTheLamp;

/// <summary>Limits how many sounds play at once. The kind of a sound is known by the name of its clip.</summary>
public sealed partial class SoundManger
{
    // Sound settings, by their place in the table.
    private const int AttacksAtOneDistance = 7, CannonsOfOneKind = 8, CriesOfTheHit = 11, AllAtOnce = 13;

    // In seconds. The same clip begins only once in such a time, since twice at once would only be louder. Of a crowd, not every step is
    // heard.
    private const float OneMoment = 0.05f, OneStepOfACrowd = 0.15f;

    /// <summary>The time at which each clip last began.</summary>
    private readonly Dictionary<string, double> begun = [];

    /// <summary>The number of attacks that sound now, by their distance.</summary>
    public readonly Dictionary<int, short> AttackAudioDict = new(4);

    /// <summary>The number of cannons that sound now, by their clip.</summary>
    public readonly Dictionary<string, short> DFWeaponDict = new() { ["Gatling"] = 0, ["Pao"] = 0, ["Rocket"] = 0, ["Arrow"] = 0 };

    /// <summary>The number of all effects that sound now.</summary>
    public int ClipCount;

    /// <summary>The number of cries that sound now.</summary>
    public int BeatenCount;

    /// <summary>The number of the scene. Sounds that began in an earlier scene don't count for the limits.</summary>
    public int Round { get; private set; }

    public static bool CheckIsAttackClip(string clipName) =>
        Has(clipName, "attack") || (Has(clipName, "skill") && !Has(clipName, "npc"));

    /// <summary>Whether a clip is the cry of somebody who was hit. Those of the heroes aren't limited.</summary>
    public static bool CheckIsBeatenClip(string clipName) =>
        (Has(clipName, "beaten") || Has(clipName, "hit"))
        && !Has(clipName, "david") && !Has(clipName, "coach") && !Has(clipName, "lisa") && !Has(clipName, "npc");

    /// <summary>Counts an attack, or says that there are too many. This and the next two methods let clips of other kinds pass.</summary>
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

    /// <summary>To be called when a clip is over, so that it no longer counts.</summary>
    public void UpdateLimitList(string clipName, int level)
    {
        if (CheckIsAttackClip(clipName))
        {
            if (AttackAudioDict.GetValueOrDefault(level) > 0) AttackAudioDict[level]--;
        }
        else if (DFWeaponDict.ContainsKey(clipName)) DFWeaponDict[clipName]--;
        else if (CheckIsBeatenClip(clipName)) BeatenCount--;
    }

    /// <summary>Ends all effects and sets all counts to 0, for a new scene.</summary>
    public void Clear()
    {
        Round++;
        AttackAudioDict.Clear();
        foreach (var weapon in DFWeaponDict.Keys) DFWeaponDict[weapon] = 0;
        ClipCount = 0;
        BeatenCount = 0;
        lastWeaponClip = "";
        sinceWeaponClip = 0f;
    }

    /// <summary>Whether the clip has just begun, so that it needn't begin again. To be asked before the clip is counted.</summary>
    private bool HasJustBegun(string clipName) =>
        begun.TryGetValue(clipName, out var start)
        && Time.RealNow - start < (clipName == nameof(FX.ZombieMove) ? OneStepOfACrowd : OneMoment);

    private bool IsCrowded(string clipName) =>
        ClipCount >= Setting(AllAtOnce)
        && !CheckIsAttackClip(clipName) && !CheckIsBeatenClip(clipName) && !DFWeaponDict.ContainsKey(clipName);

    /// <summary>Counts a clip for its kind, or refuses it. A clip of two kinds counts only for the first.</summary>
    private bool TakePlace(int level, string clipName) =>
        CheckIsAttackClip(clipName) ? AttackLimit(level, clipName)
        : DFWeaponDict.ContainsKey(clipName) ? DFWeaponLimit(clipName)
        : BeatenLimit(clipName);

    private static bool Has(string clipName, string part) => clipName.Contains(part, StringComparison.OrdinalIgnoreCase);
}
