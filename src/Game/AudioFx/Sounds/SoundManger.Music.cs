namespace KeepTheLamp;

/// <summary>One piece of music at a time, and the fades from one to the next.</summary>
public sealed partial class SoundManger
{
    private const float FullMusic = 0.6f;
    private const float FadeSeconds = 1f;

    /// <summary>Row of the "Other" table: the share of the music's volume while one is among the dead.</summary>
    private const int MusicShareInDanger = 15;

    public AudioClip? bgNormal, bgBigMap, bgInGameBoss, bgWelcome, bgSaveHouse, bgSaveHouseDefend, bgTDFinish,
        bgSafeHouseFinishGame, bgWearGDSuit, bgAirportFight, bgGDAirPort;

    private AudioSource mAudioPlayer;
    private BG mCurrentBgMusic;
    private float NormalVolum = FullMusic;
    private bool canPlayMusic = true;
    private Tween? fade;

    /// <summary>Begins when the music before it has faded out.</summary>
    private AudioClip? mNextClip;

    private static bool IsWindowOpen =>
        (UIMgr.IsCreate && UIMgr.Instance.GetOpenUICount() > 0)
            || (QBDialogManger.IsCreate && QBDialogManger.Instance.GetOpenUICount() > 0);

    public void SwitchBgMusic(BG bgType)
    {
        // The suit brings its own music to a big fight.
        if (bgType is BG.AirPortFight or BG.InDefendGame && IronmanMgr.IsCreate && IronmanMgr.Instance.isWearIronSuit)
            bgType = BG.GDAirport;

        if (isPlayIronManMusic)
        {
            mLastBgMusic = bgType;
            return;
        }
        mCurrentBgMusic = bgType;
        DoPlayBgMusic();
    }

    /// <summary>The player has switched the music on or off.</summary>
    public void OnSoundSettingChange()
    {
        if (Current.Account.isPlaySound) DoPlayBgMusic();
        else StopMusic();
    }

    private void DoPlayBgMusic()
    {
        if (!Current.Account.isPlaySound) return;

        var newClip = ChooseMusic();
        if (newClip == (mNextClip ?? mAudioPlayer.clip)) return;

        mNextClip = null;
        if (newClip == null) StopMusic();
        else if (mAudioPlayer.clip == null) Begin(newClip);
        else if (mAudioPlayer.clip == newClip) FadeTo(NormalVolum);
        else
        {
            mNextClip = newClip;
            FadeTo(0f).Then(() =>
            {
                mNextClip = null;
                Begin(newClip);
                FadeTo(NormalVolum);
            });
        }
    }

    /// <summary>Among the dead the music is softer, so that they can be heard.</summary>
    private AudioClip? ChooseMusic()
    {
        switch (mCurrentBgMusic)
        {
            case BG.BigMap:
                NormalVolum = FullMusic;
                break;
            case BG.InGameNormal or BG.InGameBoss or BG.InDefendGame:
                NormalVolum = FullMusic * OtherConfig.Instance.GetOtherInfo(MusicShareInDanger)!.value;
                break;
        }
        return mCurrentBgMusic switch
        {
            BG.InGameNormal => bgNormal,
            BG.InGameSafeHouse => bgSaveHouse,
            BG.BigMap => bgBigMap,
            BG.InGameBoss => bgInGameBoss,
            BG.Welcome => bgWelcome,
            BG.InDefendGame => bgSaveHouseDefend,
            BG.TDFinish => bgTDFinish,
            BG.SafeHouseFinishGame => bgSafeHouseFinishGame,
            BG.WearGDSuit => bgWearGDSuit,
            BG.AirPortFight => bgAirportFight,
            BG.GDAirport => bgGDAirPort,
            _ => null,
        };
    }

    private void Begin(AudioClip music)
    {
        mAudioPlayer.clip = music;
        mAudioPlayer.Play();
    }

    private void StopMusic()
    {
        // Nobody would hear the next piece if it began where a fade broke off.
        if (fade is { IsOver: false }) mAudioPlayer.volume = NormalVolum;
        fade?.Kill();
        mNextClip = null;
        mAudioPlayer.Stop();
        mAudioPlayer.clip = null;
    }

    private Tween FadeTo(float volume)
    {
        fade?.Kill();
        return fade = mAudioPlayer.TweenValue(() => mAudioPlayer.volume, value => mAudioPlayer.volume = value, volume, FadeSeconds)
            .Ease(Ease.Linear)
            .Unscaled();
    }

    /// <summary>The music is softer while a window is open.</summary>
    public void UpdateMusicVolum()
    {
        if (canPlayMusic) SetVolume(IsWindowOpen ? GameVariable.UIOpenMusicVolum * NormalVolum : NormalVolum);
    }

    /// <summary>The noise of building takes the music's place.</summary>
    private void UpdateMusicPlay(bool isUpGrade)
    {
        canPlayMusic = !isUpGrade;
        SetVolume(isUpGrade ? 0f : NormalVolum);
    }

    private void SetVolume(float volume)
    {
        // A piece that is fading out takes the next one along.
        if (mNextClip != null) return;

        fade?.Kill();
        mAudioPlayer.volume = volume;
    }
}
