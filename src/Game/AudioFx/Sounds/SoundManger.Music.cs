namespace KeepTheLamp;

/// <summary>Which music is played, and how loud.</summary>
public sealed partial class SoundManger
{
    /// <summary>Row of the "Other" table: the share of the music's volume while one is among the dead.</summary>
    private const int MusicShareInDanger = 15;

    public AudioClip? bgNormal, bgBigMap, bgInGameBoss, bgWelcome, bgSaveHouse, bgSaveHouseDefend, bgTDFinish,
        bgSafeHouseFinishGame, bgWearGDSuit, bgAirportFight, bgGDAirPort;

    private MusicPlayer music;
    private BG mCurrentBgMusic;
    private bool canPlayMusic = true;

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
        PlayNow(bgType);
    }

    /// <summary>The player has switched the music on or off.</summary>
    public void OnSoundSettingChange()
    {
        if (Current.Account.isPlaySound) DoPlayBgMusic();
        else music.Stop();
    }

    private void PlayNow(BG occasion)
    {
        mCurrentBgMusic = occasion;
        DoPlayBgMusic();
    }

    private void DoPlayBgMusic()
    {
        if (!Current.Account.isPlaySound) return;

        music.UsualVolume = mCurrentBgMusic switch
        {
            // Among the dead it is softer, so that they can be heard.
            BG.InGameNormal or BG.InGameBoss or BG.InDefendGame or BG.AirPortFight or BG.GDAirport =>
                MusicPlayer.FullVolume * OtherConfig.Instance.GetOtherInfo(MusicShareInDanger)!.value,
            _ => MusicPlayer.FullVolume,
        };
        music.ChangeTo(PieceFor(mCurrentBgMusic));
    }

    private AudioClip? PieceFor(BG occasion) => occasion switch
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

    /// <summary>The music is softer while a window is open.</summary>
    public void UpdateMusicVolum()
    {
        if (canPlayMusic) music.SetVolume(IsWindowOpen ? GameVariable.UIOpenMusicVolum : 1f);
    }

    /// <summary>The noise of building takes the music's place.</summary>
    private void UpdateMusicPlay(bool isUpGrade)
    {
        canPlayMusic = !isUpGrade;
        music.SetVolume(isUpGrade ? 0f : 1f);
    }
}
