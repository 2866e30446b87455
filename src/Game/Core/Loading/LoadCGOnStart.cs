namespace KeepTheLamp;

/// <summary>Shows the two opening films of a new game, then leads to its first building.</summary>
public sealed class LoadCGOnStart : Component
{
    public SubtitleTF subTileTF;

    private FilmPlayer film;
    private AudioSource sound;
    private bool isOver;

    /// <summary>Called by the button that skips the films.</summary>
    public void Skip()
    {
        if (isOver) return;
        isOver = true;
        film.Ended.Remove(EndFirst);
        film.Ended.Remove(EndReached);
        EndReached();
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
    }

    protected override void OnStart()
    {
        film = GetComponent<FilmPlayer>()!;
        sound = GetComponent<AudioSource>()!;
        (film.clip, film.sound) = (Resources.Load<ObjectTemplate>("CG/StartGameCG"), sound);
        sound.clip = Resources.Load<AudioClip>("CG/StartGameCG_s");
        // It plays in silence too, since the pictures follow it.
        sound.volume = Current.Account.isPlayFX ? 1 : 0;
        Listen(film.Ended, EndFirst);
        StartRoutine(PlayWith(() =>
        {
            sound.Play();
            subTileTF.StartPlaySubtitle();
        }));
    }

    /// <summary>
    /// Plays a film. Its sound begins only once the first picture is drawn, which takes a while; else it would stay ahead.
    /// </summary>
    private IEnumerator<Wait> PlayWith(Action beginSound)
    {
        film.Play();
        yield return Wait.NextFrame;
        film.Time = 0;
        beginSound();
    }

    private void EndFirst()
    {
        film.Ended.Remove(EndFirst);
        subTileTF.StopPlaySubtitle();
        (film.clip, film.sound) = (Resources.Load<ObjectTemplate>("CG/MapCG"), null);
        Listen(film.Ended, EndReached);
        StartRoutine(PlayWith(() => SoundManger.instance.SwitchBgMusic(SoundManger.BG.TDFinish)));
    }

    private void EndReached()
    {
        isOver = true;
        StopRoutines();
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.NONE);
        subTileTF.SceneObject.SetActive(false);
        sound.Stop();
        film.Stop();
        After(1, Tools.Instance.EnterFirstHouse);
    }
}
