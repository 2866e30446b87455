namespace KeepTheLamp;

/// <summary>Shows the two opening films of a new game, then leads to its first building.</summary>
public sealed class LoadCGOnStart : Component
{
    public SubtitleTF subTileTF;

    private FilmPlayer mVideoPlayer;
    private AudioSource mAudioPlayer;
    private bool isOver;

    /// <summary>Called by the button that skips the films.</summary>
    public void Skip()
    {
        if (isOver) return;
        isOver = true;
        mVideoPlayer.Ended.Remove(EndFirst);
        mVideoPlayer.Ended.Remove(EndReached);
        EndReached();
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
    }

    protected override void OnStart()
    {
        mVideoPlayer = GetComponent<FilmPlayer>()!;
        mAudioPlayer = GetComponent<AudioSource>()!;
        (mVideoPlayer.clip, mVideoPlayer.sound) = (Resources.Load<ObjectTemplate>("CG/StartGameCG"), mAudioPlayer);
        mAudioPlayer.clip = Resources.Load<AudioClip>("CG/StartGameCG_s");
        // It plays in silence too, since the pictures follow it.
        mAudioPlayer.volume = Current.Account.isPlayFX ? 1 : 0;
        Listen(mVideoPlayer.Ended, EndFirst);
        StartRoutine(PlayWith(() =>
        {
            mAudioPlayer.Play();
            subTileTF.StartPlaySubtitle();
        }));
    }

    /// <summary>
    /// Plays a film. Its sound begins only once the first picture is drawn, which takes a while; else it would stay ahead.
    /// </summary>
    private IEnumerator<Wait> PlayWith(Action beginSound)
    {
        mVideoPlayer.Play();
        yield return Wait.NextFrame;
        mVideoPlayer.Time = 0;
        beginSound();
    }

    private void EndFirst()
    {
        mVideoPlayer.Ended.Remove(EndFirst);
        subTileTF.StopPlaySubtitle();
        (mVideoPlayer.clip, mVideoPlayer.sound) = (Resources.Load<ObjectTemplate>("CG/MapCG"), null);
        Listen(mVideoPlayer.Ended, EndReached);
        StartRoutine(PlayWith(() => SoundManger.instance.SwitchBgMusic(SoundManger.BG.TDFinish)));
    }

    private void EndReached()
    {
        isOver = true;
        StopRoutines();
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.NONE);
        subTileTF.SceneObject.SetActive(false);
        mAudioPlayer.Stop();
        mVideoPlayer.Stop();
        After(1, Tools.Instance.EnterFirstHouse);
    }
}
