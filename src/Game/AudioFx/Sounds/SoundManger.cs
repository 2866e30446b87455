namespace KeepTheLamp;

/// <summary>
/// Plays every sound of the game. Sounds in the scene come from their side and get softer with the distance from the hero,
/// and when too much happens at once the least important is left out.
/// </summary>
public sealed partial class SoundManger : Component
{
    // Sound settings, by their place in the table.
    private const int NearBound = 1, MiddleBound = 2, FarBound = 3;
    private const int RepeatWindow = 12;

    private const string BulletHit = "Hit_bullet";

    private static SoundManger? created;

    /// <summary>The limits for vertical distances: on the same floor, on the next one, two floors away.</summary>
    private readonly float[] height = [2f, 6f, 8f];

    private readonly EffectClips clips = new();
    private string lastWeaponClip = "";
    private float sinceWeaponClip;
    private float secondsToRepeat = 0.3f;

    public ObjectTemplate? SoundFXPlayer;

    /// <summary>The only object of this class. The first scene has it, or else it is made when it is first needed.</summary>
    public static SoundManger instance
    {
        get
        {
            if (created == null) Resources.Load<ObjectTemplate>("Prefab/Sound/SoundManger")?.Copy();
            return created!;
        }
    }

    private static bool IsSilent => !Current.Account.isPlayFX;

    /// <summary>Plays a sound at full volume and without limits, for the UI and for sounds without a place.</summary>
    /// <returns>What plays it, to stop a sound that goes round. Nothing when the same one has just begun.</returns>
    public SoundFxPlayProxy? PlayFX(FX fx, bool loop = false) =>
        fx == FX.NONE || IsSilent ? null : Play(clips.Find(fx.ToString()), volume: 1f, level: 0, loop);

    public void PlayFX(FX fx, Vector2 position)
    {
        if (fx == FX.NONE || IsSilent) return;

        var name = Enum.GetName(fx)!;
        if (IsCrowded(name) || name == lastWeaponClip) return;

        var level = LevelAt(position);
        var volume = GetClipVolume(level);
        if (volume == 0f || clips.Find(name) is not { } clip || HasJustBegun(name) || !TakePlace(level, name)) return;

        Play(clip, volume, level, pan: PanAt(position), isCounted: true);
        secondsToRepeat = Setting(RepeatWindow);
    }

    /// <param name="isHit">True for the sound of what was hit, false for that of the weapon.</param>
    /// <param name="metal">Not 0 if the enemy wears metal, which rings.</param>
    public void PlayFXbyWeaponId(string weaponID, Vector2 position, bool isHit, int metal)
    {
        if (weaponID == "" || IsSilent) return;

        var volume = GetClipVolume(LevelAt(position));
        if (volume == 0f || FindWeapon(weaponID) is not { } weapon) return;

        var name = !isHit ? weapon.sound_atk : metal != 0 ? weapon.sound_hit2 : weapon.sound_hit;
        if (clips.FindOrComplain(name) is not { } clip || HasJustBegun(name) || (isHit && !TakePlace(level: 0, name))) return;

        lastWeaponClip = name;
        sinceWeaponClip = 0f;
        Play(clip, volume, level: 0, pan: PanAt(position), isCounted: isHit);
    }

    public void PlayFXbyUseItemID(string itemID)
    {
        if (itemID == "" || IsSilent || SoundConfig.Instance.GetSoundByItemID(itemID) is not { } item) return;

        Play(clips.FindOrComplain(item.common), volume: 1f);
    }

    /// <summary>
    /// What hit the player sounds, if it has a sound of its own. Otherwise the player does, and also when it was a bullet.
    /// </summary>
    public void PlayPlayerBeatenSound(string weaponId)
    {
        if (IsSilent) return;

        if (weaponId != "")
        {
            if (FindWeapon(weaponId) is not { } weapon) return;
            if (weapon.sound_hit is not ("" or BulletHit))
            {
                Play(clips.Find(weapon.sound_hit), volume: 1f);
                return;
            }
        }

        switch (Current.Run.playerCharacterType)
        {
            case GlobalConfig.CHARACTER_DAVID: PlayFX(FX.David_Beaten); break;
            case GlobalConfig.CHARACTER_REDGIRL: PlayFX(FX.LisaBeaten); break;
            case GlobalConfig.CHARACTER_COACH: PlayFX(FX.CoachBeaten); break;
        }
    }

    /// <returns>1 near, 2 further off, 3 far away, 4 out of hearing.</returns>
    public int GetVolumeLevel(Vector2 pos1, Vector2 pos2)
    {
        var distance = Vector2.Abs(pos1 - pos2);
        var steps = distance.X < Setting(NearBound) ? 1 : distance.X < Setting(MiddleBound) ? 2 : distance.X < Setting(FarBound) ? 3 : 4;
        var floors = 0;
        while (floors < height.Length && distance.Y >= height[floors]) floors++;
        return Math.Min(steps + floors, 4);
    }

    public float GetClipVolume(int level) => level is >= 1 and <= 3 ? Setting(FarBound + level) : 0f;

    protected override void OnCreate()
    {
        created = this;
        Scenes.Keep(SceneObject);
        music = new MusicPlayer(GetComponent<AudioSource>()!);
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.handleDialog, UpdateMusicVolum);
        Listen(DelegateMgr.Instance.upGradeSafehouse, UpdateMusicPlay);
        Listen(DelegateMgr.Instance.onGameLoaded, OnSoundSettingChange);
        StartRoutine(clips.PrepareAll());
    }

    protected override void OnFrame()
    {
        sinceWeaponClip += Time.Delta;
        if (sinceWeaponClip > secondsToRepeat) lastWeaponClip = "";
    }

    private static float Setting(int place) => SoundConfig.Instance.GetSoundSettingInfoID(place).value;

    private static WeaponSoundInfo? FindWeapon(string id)
    {
        var weapon = SoundConfig.Instance.GetSoundByWeaponID(id);
        if (weapon == null) Log.Error("WeaponSoundInfo cant found weaponid :" + id);
        return weapon;
    }

    private int LevelAt(Vector2 position) => Tools.Instance.GetPlayer() is { } player ? GetVolumeLevel(player.Position, position) : 1;

    /// <summary>
    /// From which side a sound at a place is heard. It is always heard on both sides a little, since a sound in one ear alone is unpleasant
    /// on headphones.
    /// </summary>
    private static float PanAt(Vector2 position)
    {
        const float furthest = 0.6f;
        return Tools.Instance.GetPlayer() is { } player
            ? furthest * Math.Clamp((position.X - player.Position.X) / Setting(MiddleBound), -1, 1)
            : 0;
    }

    private SoundFxPlayProxy? Play(
        AudioClip? clip, float volume, int level = 0, bool loop = false, float pan = 0, bool isCounted = false)
    {
        if (clip == null) return null;

        lastSoundFrame = Time.FrameCount;
        if (!loop && HasJustBegun(clip.Name)) return null;

        begun[clip.Name] = Time.RealNow;
        var player = GeneralUtils.QBCloneFromPool(SoundFXPlayer)?.GetComponent<SoundFxPlayProxy>();
        if (player != null) player.PlayFx(clip, volume, level, loop, pan, isCounted);
        return player;
    }
}
