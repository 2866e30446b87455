/*
 * Tests that a FilmPlayer shows the objects of a film by its time: which of them are active, where
 * they glide to and when they fade. The film Walk is a template of 3 seconds, with a Street until
 * 2 and a Door from then on. A test sets the time directly or lets the game run, with or without a
 * sound to follow, and then looks at the objects or at a drawn pixel.
 */
namespace KeepTheLamp.Engine.Tests.Drawing;

public sealed class FilmTests
{
    private const string Walk = """
        <Object size="1280,720">
          <Film length="3"/>
          <Object name="Street"><Shot until="2" fadeOut="1"/>
            <Object name="Boy" position="10,0">
              <Glide from="0" until="1" move="100,0" ease="Linear"/>
              <Glide from="1" until="2" move="0,50" ease="Linear"/>
            </Object>
          </Object>
          <Object name="Door" size="1280,720"><Image picture="Img/Door"/><Shot from="2"/></Object>
        </Object>
        """;

    private const string RedDoor = "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 9 9'><path fill='#ff0000' d='M0 0H9V9H0z'/></svg>";

    [Test]
    public void A_film_shows_its_pictures_in_their_time_and_tells_its_end_once()
    {
        using var content = new ContentFixture(("CG/Walk.xml", Walk), ("Img/Door.svg", RedDoor));
        using var game = new TestGame();
        var player = new SceneObject("Player", isUi: true).AddComponent<FilmPlayer>();
        player.SceneObject.Rect.SizeDelta = new Vector2(640, 720);
        player.clip = Resources.Load<ObjectTemplate>("CG/Walk");
        var ends = 0;
        player.Ended.Add(() => ends++);

        player.Play();
        game.Step(1.5f);
        // At 1.5 s the first glide is complete and the second is half done: 10 + 100 across and 50
        // / 2 up. The Street fades during its last second, from 1 to 2, and so is at one half.
        Assert.That(game.Find("Boy").Transform.LocalPosition, Is.EqualTo(new Vector2(110, 25)).Using<Vector2>(IsNear));
        Assert.That(game.Find("Street").GetComponent<CanvasGroup>()!.alpha, Is.EqualTo(0.5f).Within(0.02f));

        // The film must stop exactly here however long the step is, and the Street, which lasts
        // until 2, must still be there.
        player.WaitsAt = 1.8f;
        game.Step(3);
        Assert.That((player.Time, SceneObject.FindActive("Street") != null), Is.EqualTo((1.8f, true)));

        player.WaitsAt = float.PositiveInfinity;
        game.Step(3);
        Assert.That(
            (SceneObject.FindActive("Street"), SceneObject.FindActive("Door") != null, ends), Is.EqualTo(((SceneObject?)null, true, 1)));

        // Setting the time moves the objects at once, without a step of the game, and also
        // backwards.
        player.Time = 0;
        Assert.That(game.Find("Boy").Transform.LocalPosition, Is.EqualTo(new Vector2(10, 0)).Using<Vector2>(IsNear));
    }

    [Test]
    public void A_picture_that_comes_late_catches_up_with_its_sound()
    {
        using var content = new ContentFixture(("CG/Walk.xml", Walk), ("Img/Door.svg", RedDoor));
        using var game = new TestGame();
        Mixer.Clear();
        var player = new SceneObject("Player", isUi: true).AddComponent<FilmPlayer>();
        player.clip = Resources.Load<ObjectTemplate>("CG/Walk");
        player.sound = player.SceneObject.AddComponent<AudioSource>();
        player.sound.clip = new AudioClip(() => new float[2 * 3 * Mixer.Rate]);
        player.Play();
        player.sound.Play();

        // The mixer takes two values for each sample, so this plays one second of the sound. The
        // film has had no frame yet and must jump to 1, not advance by the length of a single
        // step.
        Mixer.Fill(new float[2 * Mixer.Rate]);
        game.Step();
        Assert.That(player.Time, Is.EqualTo(1).Within(0.001f));
        game.Step(0.5f);
        Assert.That(player.Time, Is.EqualTo(1.5f).Within(0.02f), "Without a sound device it goes on by itself");
    }

    [TestCase(0, null, ExpectedResult = false)]
    [TestCase(1, null, ExpectedResult = true, TestName = "The next picture is drawn shortly before it is seen")]
    [TestCase(0, 2.5f, ExpectedResult = true, TestName = "So is the one to which the film will jump")]
    public bool Is_next_picture_ready(float time, float? next)
    {
        using var content = new ContentFixture(("CG/Walk.xml", Walk), ("Img/Door.svg", RedDoor));
        using var game = new TestGame();
        var atlas = new Atlas(null);
        using var sheet = new Sheet(100, 100, atlas);
        var player = new SceneObject("Player", isUi: true).AddComponent<FilmPlayer>();
        player.clip = Resources.Load<ObjectTemplate>("CG/Walk");
        player.SceneObject.Rect.SizeDelta = new Vector2(1280, 720);
        player.Play();
        player.Next = next;
        Assert.That(ColorAt(time), Is.EqualTo("#000000"));
        // This has to be read before the Door is shown, since showing it fills the atlas in any
        // case. The Street has no picture, so bytes at this point can only come from the Door
        // drawn ahead of its time.
        var isReady = atlas.Bytes > 0;
        Assert.That(ColorAt(2), Is.EqualTo("#ff0000"));
        return isReady;

        string ColorAt(float moment)
        {
            player.Time = moment;
            sheet.Painter.BeginFrame(isMoving: true);
            CanvasTree.Draw(player.SceneObject, sheet.Painter);
            return sheet[50, 50];
        }
    }

    private static bool IsNear(Vector2 one, Vector2 other) => Vector2.Distance(one, other) < 2;
}
