using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.AudioFx;

public sealed class DayNightLightTests : PlayedTest
{
    private static readonly Color black = new(0f, 0f, 0f);

    private CameraLight shown;

    [SetUp]
    public void Begin()
    {
        TestTables.Load();
        VoManger.ReleaseInstance();
    }

    [TearDown]
    public void End()
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
    }

    [TestCase(4, ExpectedResult = DayNightLight.StateTime.Night)]
    [TestCase(5, ExpectedResult = DayNightLight.StateTime.EarlyMorning)]
    [TestCase(8, ExpectedResult = DayNightLight.StateTime.Day)]
    [TestCase(17, ExpectedResult = DayNightLight.StateTime.Dusk)]
    [TestCase(19, ExpectedResult = DayNightLight.StateTime.Dusk)]
    [TestCase(20, ExpectedResult = DayNightLight.StateTime.Night)]
    public DayNightLight.StateTime The_hours_of_a_house(int hour) => Open<CameraLightSwithFX>(hour).GetStateTime();

    [TestCase(4, ExpectedResult = DayNightLight.StateTime.Night)]
    [TestCase(5, ExpectedResult = DayNightLight.StateTime.EarlyMorning)]
    [TestCase(18, ExpectedResult = DayNightLight.StateTime.Day)]
    [TestCase(19, ExpectedResult = DayNightLight.StateTime.Dusk)]
    [TestCase(20, ExpectedResult = DayNightLight.StateTime.Night)]
    public DayNightLight.StateTime The_longer_hours_of_a_view(int hour) => Open<ChangeCameraLightByGameTime>(hour).GetStateTime();

    [Test]
    public void Morning_comes_slowly_and_with_a_greeting()
    {
        Open<CameraLightSwithFX>(hour: 4);
        Assert.That(shown.ambient, Is.EqualTo(black));

        SetHour(8);
        game.Step(seconds: 2.1f);
        Assert.That(shown.ambient.R, Is.InRange(0.3f, 0.8f));
        Assert.That(SoundManger.instance.ClipCount, Is.EqualTo(1));

        game.Step(seconds: 1.1f);
        Assert.That(shown.ambient, Is.EqualTo(Color.White));
    }

    [Test]
    public void A_defence_night_has_its_own_light_whatever_the_clock_says()
    {
        GlobalConfig.GameMode = GlobalConfig.MODE_DEFENCE;
        var light = Open<CameraLightSwithFX>(hour: 12);
        game.Step(seconds: 4f);

        Assert.That((light.State, shown.ambient), Is.EqualTo((DayNightLight.StateTime.Night, light.defenceNight)));
    }

    private static void SetHour(int hour) => Current.Run.date.SetTime(hour * GameDateTime.HOUS_SECOND);

    private T Open<T>(int hour) where T : DayNightLight, new()
    {
        SetHour(hour);
        var camera = new SceneObject("Main Camera");
        shown = camera.AddComponent<CameraLight>();
        var light = camera.AddComponent<T>();
        game.Step();
        return light;
    }
}
