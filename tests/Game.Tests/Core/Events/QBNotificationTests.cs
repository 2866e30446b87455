/*
 * Pins down how QBNotification delivers: Broadcast calls the listeners at once, while
 * LaterBroadcast holds the message until game.Step. Begin gives each test a new bus and an empty
 * list, and the listeners write into that list, so its content shows who was called, how often and
 * in which order.
 */
namespace KeepTheLamp.Tests.Core.Events;

public sealed class QBNotificationTests : PlayedTest
{
    private const string News = "News", Bell = "Bell", Question = "Question", Answer = "Answer";

    private QBNotification bus;
    private List<string> heard;

    [SetUp]
    public void Begin()
    {
        bus = new QBNotification();
        heard = [];
    }

    [Test]
    public void Another_kind_of_listener_is_refused_and_the_first_goes_on_hearing()
    {
        bus.AddListener<string>(News, heard.Add);

        // The first listener ties the name to one string argument. Another argument type, or none,
        // is refused when adding, removing and broadcasting alike.
        Assert.Throws<QBNotification.ListenerException>(() => bus.AddListener<int>(News, _ => { }));
        Assert.Throws<QBNotification.ListenerException>(() => bus.RemoveListener(News, () => { }));
        Assert.Throws<QBNotification.BroadcastException>(() => bus.Broadcast(News, 1));

        bus.Broadcast(News, "still here");
        Assert.That(heard, Is.EqualTo(new[] { "still here" }));
    }

    [Test]
    public void Nobody_has_to_listen_and_a_name_without_listeners_takes_any_kind()
    {
        bus.AddListener<string>(News, heard.Add);
        bus.RemoveListener<string>(News, heard.Add);
        // Removing a listener that has already gone must do no harm. With the last one gone the
        // name is free again for other argument types.
        bus.RemoveListener<string>(News, heard.Add);

        Assert.DoesNotThrow(() => bus.Broadcast(News, 1, 2));
        Assert.DoesNotThrow(() => bus.AddListener<int>(News, _ => { }));
    }

    [Test]
    public void Added_twice_is_heard_twice_and_taken_off_once_at_a_time()
    {
        bus.AddListener<string>(News, heard.Add);
        bus.AddListener<string>(News, heard.Add);
        bus.Broadcast(News, "a");
        // Each heard.Add makes a new delegate, but delegates with the same target and method are
        // equal, so this finds one of the two and leaves the other.
        bus.RemoveListener<string>(News, heard.Add);
        bus.Broadcast(News, "b");

        Assert.That(heard, Is.EqualTo(new[] { "a", "a", "b" }));
    }

    [Test]
    public void Who_leaves_while_it_is_announced_is_still_called_this_time()
    {
        void Once()
        {
            heard.Add("once");
            bus.RemoveListener(Bell, Once);
        }
        // Once removes itself during the first round, yet "always" behind it must still be called
        // in that round. The second round reaches only "always".
        bus.AddListener(Bell, Once);
        bus.AddListener(Bell, () => heard.Add("always"));

        bus.Broadcast(Bell);
        bus.Broadcast(Bell);

        Assert.That(heard, Is.EqualTo(new[] { "once", "always", "always" }));
    }

    [Test]
    public void Asked_for_many_times_in_a_frame_it_comes_once_at_the_end_with_what_came_first()
    {
        bus.AddListener<string>(News, heard.Add);
        bus.LaterBroadcast(News, "first");
        bus.LaterBroadcast(News, "second");
        // Even a request without the argument is swallowed here, as one for News is already
        // waiting in this frame.
        bus.LaterBroadcast(News);
        Assert.That(heard, Is.Empty);

        game.Step();
        bus.LaterBroadcast(News, "next frame");
        game.Step();

        Assert.That(heard, Is.EqualTo(new[] { "first", "next frame" }));
    }

    [Test]
    public void A_listener_that_throws_does_not_silence_later_announcements()
    {
        using var log = new HeardLog();
        // Writes the text down before it throws, so the list shows that the second message arrived
        // although the first one failed.
        bus.AddListener<string>(News, text =>
        {
            heard.Add(text);
            throw new InvalidOperationException("no pen");
        });

        foreach (var text in new[] { "a", "b" })
        {
            bus.LaterBroadcast(News, text);
            game.Step();
        }

        Assert.That(heard, Is.EqualTo(new[] { "a", "b" }));
        Assert.That(log.Texts, Has.Exactly(2).Contains("no pen"));
    }

    [Test]
    public void Two_that_call_each_other_take_turns_instead_of_holding_up_the_frame()
    {
        bus.AddListener(Question, () => bus.LaterBroadcast(Answer));
        bus.AddListener(Answer, () => bus.LaterBroadcast(Question));
        bus.AddListener(Question, () => heard.Add("asked"));
        bus.LaterBroadcast(Question);

        // The steps deliver Question, Answer, Question, Answer, so "asked" is heard twice. If a
        // reply were delivered in the same step, the first one would never end.
        for (var i = 0; i < 4; i++) game.Step();

        Assert.That(heard, Has.Count.EqualTo(2));
    }
}
