namespace KeepTheLamp;

/// <summary>The sounds when the hero puts on the power suit: silence, the suit closing, then its music.</summary>
public sealed partial class SoundManger
{
    private BG musicBeforeSuit;
    private bool isPlayIronManMusic;
    private Routine? showingOff;

    public void PlayIronManSound()
    {
        if (isPlayIronManMusic) return;

        showingOff?.Stop();
        showingOff = StartRoutine(ShowOff());
    }

    public void CloseIronManSound()
    {
        showingOff?.Stop();
        if (!isPlayIronManMusic) return;

        isPlayIronManMusic = false;
        SwitchBgMusic(musicBeforeSuit);
    }

    private IEnumerator<Wait> ShowOff()
    {
        isPlayIronManMusic = true;
        musicBeforeSuit = currentMusic;
        PlayNow(BG.NONE);
        yield return Wait.RealSeconds(1f);

        PlayFX(FX.WearGDSuit);
        yield return Wait.RealSeconds(5f);

        PlayNow(BG.WearGDSuit);
        if (music.Playing is { } piece)
        {
            yield return Wait.RealSeconds(piece.Length);
            PlayNow(BG.NONE);
            yield return Wait.RealSeconds(3f);
        }
        CloseIronManSound();
    }
}
