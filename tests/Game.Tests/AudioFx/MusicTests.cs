using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.AudioFx;

public sealed class MusicTests : PlayedTest
{
    /// <summary>How loud music is between two fades.</summary>
    private const float FullVolume = 0.6f;

    private SoundManger sounds;
    private AudioSource music;

    private string? Playing => music.clip?.Name;

    [SetUp]
    public void SitDown()
    {
        TestTables.Load();
        sounds = SoundManger.instance;
        music = sounds.GetComponent<AudioSource>()!;
    }

    [Test]
    public void One_piece_fades_out_before_the_next_fades_in()
    {
        sounds.SwitchBgMusic(SoundManger.BG.Welcome);
        Assert.That((Playing, music.volume), Is.EqualTo(("Welcome", FullVolume)), "The first one begins at once");

        sounds.SwitchBgMusic(SoundManger.BG.BigMap);
        game.Step(seconds: 0.9f);
        Assert.That(Playing, Is.EqualTo("Welcome"));
        Assert.That(music.volume, Is.LessThan(0.1f));

        game.Step(seconds: 1.2f);
        Assert.That(Playing, Is.EqualTo("BigMap"));
        Assert.That(music.volume, Is.EqualTo(FullVolume).Within(0.001f));
    }

    [Test]
    public void Who_turns_round_in_the_door_keeps_her_music()
    {
        sounds.SwitchBgMusic(SoundManger.BG.InGameSafeHouse);
        sounds.SwitchBgMusic(SoundManger.BG.BigMap);
        game.Step(seconds: 0.5f);
        sounds.SwitchBgMusic(SoundManger.BG.InGameSafeHouse);
        game.Step(seconds: 2.5f);

        Assert.That(Playing, Is.EqualTo("InGameSafeHouse"));
        Assert.That(music.volume, Is.EqualTo(FullVolume).Within(0.001f));
    }

    [Test]
    public void Music_that_was_switched_off_comes_back_as_it_should_be_by_now()
    {
        sounds.SwitchBgMusic(SoundManger.BG.Welcome);
        Current.Account.isPlaySound = false;
        sounds.OnSoundSettingChange();
        Assert.That((Playing, music.IsPlaying), Is.EqualTo(((string?)null, false)));

        sounds.SwitchBgMusic(SoundManger.BG.BigMap);
        Assert.That(Playing, Is.Null);

        Current.Account.isPlaySound = true;
        sounds.OnSoundSettingChange();
        Assert.That(Playing, Is.EqualTo("BigMap"));
    }

    [Test]
    public void The_suit_has_its_moment_and_then_the_scene_goes_on()
    {
        sounds.SwitchBgMusic(SoundManger.BG.BigMap);
        sounds.PlayIronManSound();
        Assert.That(Playing, Is.Null);

        game.Step(seconds: 6.2f);
        Assert.That(Playing, Is.EqualTo("WearGDSuit"));

        sounds.SwitchBgMusic(SoundManger.BG.InGameBoss);
        Assert.That(Playing, Is.EqualTo("WearGDSuit"), "Even the big ones wait");

        game.Step(seconds: music.clip!.Length + 3.2f);
        Assert.That(Playing, Is.EqualTo("InGameBoss"));
    }

    [Test]
    public void Music_is_silent_only_as_long_as_the_builders_make_a_noise()
    {
        sounds.SwitchBgMusic(SoundManger.BG.InGameSafeHouse);
        DelegateMgr.Instance.upGradeSafehouse.Send(true);
        game.Step(1.5f);
        DelegateMgr.Instance.handleDialog.Send();
        Assert.That(music.volume, Is.Zero);

        game.Step(1f);
        Assert.That(music.volume, Is.EqualTo(FullVolume));
    }

    [Test]
    public void A_window_that_opens_in_the_middle_of_a_change_does_not_stop_it()
    {
        sounds.SwitchBgMusic(SoundManger.BG.Welcome);
        sounds.SwitchBgMusic(SoundManger.BG.BigMap);
        game.Step(seconds: 0.5f);
        DelegateMgr.Instance.handleDialog.Send();
        game.Step(seconds: 2f);

        Assert.That(Playing, Is.EqualTo("BigMap"));
    }
}
