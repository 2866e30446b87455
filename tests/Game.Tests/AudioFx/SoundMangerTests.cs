using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.AudioFx;

public sealed class SoundMangerTests : PlayedTest
{
    private static readonly Vector2 here = new(0.5f, 0f);

    private SoundManger sounds;

    [SetUp]
    public void StandInAHouse()
    {
        TestTables.Load();
        sounds = SoundManger.instance;
        Current.Player.PlayerEntity = new SceneObject("PlayerCharacter_0");
    }

    [TestCase(0f, 0f, ExpectedResult = 1, TestName = "Beside the player")]
    [TestCase(0f, 4.7f, ExpectedResult = 2, TestName = "One floor up")]
    [TestCase(0f, 7f, ExpectedResult = 3, TestName = "Nearly two floors up")]
    [TestCase(0f, -8f, ExpectedResult = 4, TestName = "Two floors down")]
    [TestCase(-10f, 0f, ExpectedResult = 2, TestName = "Two rooms away")]
    [TestCase(10f, 4.7f, ExpectedResult = 3, TestName = "Two rooms away, one floor up")]
    [TestCase(20f, 0f, ExpectedResult = 3, TestName = "Three rooms away")]
    [TestCase(20f, 3f, ExpectedResult = 4, TestName = "Three rooms away, on the stairs")]
    [TestCase(21f, 0f, ExpectedResult = 4, TestName = "Out of hearing")]
    public int How_far_away_something_sounds(float x, float y) => sounds.GetVolumeLevel(Vector2.Zero, new Vector2(x, y));

    [Test]
    public void Only_so_many_attacks_are_heard_at_one_distance()
    {
        Play(5, SoundManger.FX.ZombieAttack, here);
        Assert.That(sounds.ClipCount, Is.EqualTo(3));

        Play(5, SoundManger.FX.ZombieAttack, new Vector2(10f, 0f));
        Assert.That(sounds.ClipCount, Is.EqualTo(6), "Others further away are a matter of their own");

        game.Step(seconds: 2f);
        Play(5, SoundManger.FX.ZombieAttack, here);
        Assert.That(sounds.ClipCount, Is.EqualTo(3), "Those that have ended make room");
    }

    [Test]
    public void A_crowd_of_sounds_leaves_out_doors_but_no_fights()
    {
        for (var i = 0; i < 16; i++) sounds.PlayFX(SoundManger.FX.GUI_Click, loop: true);

        sounds.PlayFX(SoundManger.FX.OpenDoor, here);
        Assert.That(sounds.ClipCount, Is.EqualTo(16));

        sounds.PlayFX(SoundManger.FX.Gatling, here);
        sounds.PlayFX(SoundManger.FX.Hit_explode, here);
        Assert.That(sounds.ClipCount, Is.EqualTo(18));
    }

    [Test]
    public void A_sound_frees_no_place_that_it_did_not_take()
    {
        Play(3, SoundManger.FX.Hit_explode, here);
        sounds.PlayFX(SoundManger.FX.Hit_explode, loop: true)!.Stop();
        Assert.That(sounds.BeatenCount, Is.EqualTo(3));

        sounds.Clear();
        game.Step(seconds: 2f);
        Assert.That((sounds.BeatenCount, sounds.ClipCount), Is.EqualTo((0, 0)), "Sounds of the last scene end without a trace");
    }

    [Test]
    public void What_happens_on_the_left_is_heard_on_the_left()
    {
        Mixer.Clear();
        sounds.PlayFX(SoundManger.FX.OpenDoor, new Vector2(-6f, 0f));
        var heard = new float[Mixer.Rate];
        Mixer.Fill(heard);

        Assert.That(Loudest(side: 1), Is.InRange(0.5f * Loudest(side: 0), 0.9f * Loudest(side: 0)));

        float Loudest(int side) => heard.Where((_, i) => i % 2 == side).Max(MathF.Abs);
    }

    [TestCase(SoundManger.FX.Hit_explode, 0.03f, ExpectedResult = 1)]
    [TestCase(SoundManger.FX.Hit_explode, 0.06f, ExpectedResult = 2)]
    [TestCase(SoundManger.FX.ZombieMove, 0.06f, ExpectedResult = 1, TestName = "A crowd walks, and not every foot is heard")]
    public int A_sound_does_not_begin_again_in_the_same_moment(SoundManger.FX fx, float after)
    {
        sounds.PlayFX(fx, here);
        game.Step(after);
        sounds.PlayFX(fx, here);
        Assert.That(sounds.BeatenCount, Is.LessThanOrEqualTo(sounds.ClipCount), "One that is left out takes no place");
        return sounds.ClipCount;
    }

    [Test]
    public void A_weapon_is_not_heard_twice_in_the_same_moment()
    {
        sounds.PlayFXbyWeaponId(Goods.Pistol, here, isHit: false, metal: 0);
        sounds.PlayFX(SoundManger.FX.Weapon_ShouQiang, here);
        Assert.That(sounds.ClipCount, Is.EqualTo(1));

        game.Step(seconds: 0.35f);
        sounds.PlayFX(SoundManger.FX.Weapon_ShouQiang, here);
        Assert.That(sounds.ClipCount, Is.EqualTo(2));
    }

    [Test]
    public void Nothing_sounds_when_effects_are_off()
    {
        Current.Account.isPlayFX = false;

        sounds.PlayFX(SoundManger.FX.GUI_Click);
        sounds.PlayFX(SoundManger.FX.OpenDoor, here);
        sounds.PlayFXbyWeaponId(Goods.Pistol, here, isHit: false, metal: 0);
        sounds.PlayFXbyUseItemID(Goods.Bread);
        sounds.PlayPlayerBeatenSound("");

        Assert.That(sounds.ClipCount, Is.Zero);
    }

    [TestCase("Tab", SoundManger.FX.NONE, true)]
    [TestCase("AmberBtn", SoundManger.FX.NONE, true)]
    [TestCase("AmberBtn", SoundManger.FX.Dress, true)]
    [TestCase("AmberBtn", SoundManger.FX.Dress, false)]
    public void A_press_is_answered_by_one_sound(string part, SoundManger.FX own, bool isUsable)
    {
        var canvas = new SceneObject("Canvas", isUi: true);
        canvas.AddComponent<Canvas>();
        var control = Resources.Load<ObjectTemplate>("Prefab/GUI/Parts/" + part)!.Copy(canvas);
        control.GetComponent<Selectable>()!.interactable = isUsable;
        if (control.GetComponent<Button>() is { } button) button.Clicked = () => sounds.PlayFX(own);
        game.Step();
        Mixer.Clear();

        game.Tap(control);

        Assert.That(Mixer.Count, Is.EqualTo(1));
    }

    private void Play(int times, SoundManger.FX fx, Vector2 position)
    {
        for (var i = 0; i < times; i++)
        {
            sounds.PlayFX(fx, position);
            game.Step(seconds: 0.06f);
        }
    }
}
