namespace KeepTheLamp;

/// <summary>Chooses the music and its volume.</summary>
public sealed partial class SoundManger
{
    /// <summary>The row of the "Other" table with the music's volume where there are zombies.</summary>
    private const int MusicShareInDanger = 15;

    private const float SecondsOfBuilding = 2;

    public AudioClip? bgNormal, bgBigMap, bgInGameBoss, bgWelcome, bgSaveHouse, bgSaveHouseDefend, bgTDFinish,
        bgSafeHouseFinishGame, bgWearGDSuit, bgAirportFight, bgGDAirPort;

    private MusicPlayer music;
    private BG currentMusic;
    private bool canPlayMusic = true;

    private static bool IsWindowOpen =>
        (UIMgr.IsCreate && UIMgr.Instance.GetOpenUICount() > 0)
            || (QBDialogManger.IsCreate && QBDialogManger.Instance.GetOpenUICount() > 0);

    public void SwitchBgMusic(BG bgType)
    {
        // In large fights, the power suit has its own music.
        if (bgType is BG.AirPortFight or BG.InDefendGame && IronmanMgr.IsCreate && IronmanMgr.Instance.isWearIronSuit)
            bgType = BG.GDAirport;

        if (isPlayIronManMusic)
        {
            musicBeforeSuit = bgType;
            return;
        }
        PlayNow(bgType);
    }

    /// <summary>To be called when the player has switched the music on or off.</summary>
    public void OnSoundSettingChange()
    {
        if (Current.Account.isPlaySound) DoPlayBgMusic();
        else music.Stop();
    }

    private void PlayNow(BG occasion)
    {
        currentMusic = occasion;
        DoPlayBgMusic();
    }

    private void DoPlayBgMusic()
    {
        if (!Current.Account.isPlaySound) return;

        music.UsualVolume = currentMusic switch
        {
            // Softer where there are zombies, so that they can be heard.
            BG.InGameNormal or BG.InGameBoss or BG.InDefendGame or BG.AirPortFight or BG.GDAirport =>
                MusicPlayer.FullVolume * OtherConfig.Instance.GetOtherInfo(MusicShareInDanger)!.value,
            _ => MusicPlayer.FullVolume,
        };
        music.ChangeTo(PieceFor(currentMusic));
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

    /// <summary>Replaces the music by the noise of building, and back.</summary>
    private void UpdateMusicPlay(bool isUpGrade)
    {
        canPlayMusic = !isUpGrade;
        music.SetVolume(isUpGrade ? 0f : 1f);
        if (isUpGrade) StartRoutine(BringMusicBack());
    }

    /// <summary>The new house is shown for up to nine seconds after the noise, which would be silent.</summary>
    private IEnumerator<Wait> BringMusicBack()
    {
        // In real time, since the noise doesn't wait for a slow machine.
        yield return Wait.RealSeconds(SecondsOfBuilding);
        UpdateMusicPlay(false);
    }
}
