/*
 * Tests who still hears a NOTIFY broadcast after scene changes and after the program was told to
 * quit. Listeners add what they hear to one list, and the tests compare that list at the end.
 */
namespace KeepTheLamp.Tests.Core;

public sealed class QuillBoxFacadeTests : PlayedTest
{
    private const string Knock = "Knock";

    private sealed class Doorkeeper(List<string> heard) : QBMediatorBasic
    {
        public override void RegisterEvent() => QuillBoxFacade.NOTIFY.AddListener<string>(Knock, heard.Add);
    }

    private readonly List<string> heard = [];

    /// <summary>
    /// The list belongs to the fixture and not to one test, so it is emptied before each.
    /// </summary>
    [SetUp]
    public void Begin()
    {
        heard.Clear();
    }

    [Test]
    public void After_three_scenes_a_mediator_hears_once_and_listeners_of_old_scenes_never()
    {
        QuillBoxFacade.MEDIATOR_HOLDER!.Registor(new Doorkeeper(heard));
        // Each round adds a listener that has to vanish with its scene. The mediator must be
        // connected again after each change, but only once, or "knock" would be heard several
        // times.
        for (var scenes = 0; scenes < 3; scenes++)
        {
            QuillBoxFacade.NOTIFY.AddListener<string>(Knock, _ => heard.Add("a ghost"));
            game.GoElsewhere();
        }

        QuillBoxFacade.NOTIFY.Broadcast(Knock, "knock");

        Assert.That(heard, Is.EqualTo(new[] { "knock" }));
    }

    [Test]
    public void While_the_program_ends_nobody_listens_and_nothing_fails()
    {
        QuillBoxFacade.NOTIFY.AddListener<string>(Knock, heard.Add);
        App.Quit();

        // The number doesn't suit the listener's string, and the handler removed next was never
        // added. Neither may throw once the program is ending.
        QuillBoxFacade.NOTIFY.Broadcast(Knock, 12);
        QuillBoxFacade.NOTIFY.RemoveListener(Knock, () => { });

        Assert.That(QuillBoxFacade.I18N.GetText("Msg_Exit"), Is.Empty);
        Assert.That((QuillBoxFacade.instance, heard.Count), Is.EqualTo(((QuillBoxFacade?)null, 0)));
    }
}
