/*
 * Checks who hears a signal and when: a component's listeners follow its life and activity, a list
 * of listeners may change in the middle of a send, and sending allocates nothing. The component
 * tests share the static signal and list in Ear, so the list is emptied before each test, while
 * the other tests make signals of their own.
 */
namespace KeepTheLamp.Engine.Tests.Objects;

/// <summary>A component that listens to a signal in each possible way.</summary>
public sealed class Ear : Component
{
    public static readonly Signal<string> News = new();
    public static readonly List<string> Heard = [];

    protected override void OnCreate() => Listen(News, news => Heard.Add("all its life: " + news));

    /// <summary>
    /// Runs again at each activation, so "awake" is heard once here only if the listener from the
    /// first activation is gone by then.
    /// </summary>
    protected override void OnActive() => Listen(News, news => Heard.Add("while active: " + news));
}

public sealed class SignalTests
{
    [SetUp]
    public void Forget() => Ear.Heard.Clear();

    [Test]
    public void A_component_stops_listening_by_itself()
    {
        var thing = new SceneObject("Thing");
        thing.AddComponent<Ear>();
        Ear.News.Send("born");
        thing.SetActive(false);
        Ear.News.Send("asleep");
        thing.SetActive(true);
        Ear.News.Send("awake");
        thing.Destroy();
        Ear.News.Send("gone");

        Assert.That(Ear.Heard, Is.EqualTo(new[]
        {
            "all its life: born", "while active: born", "all its life: asleep", "all its life: awake", "while active: awake",
        }));
        Assert.That(Ear.News.IsHeard, Is.False);
    }

    [Test]
    public void Listeners_may_come_and_go_while_a_signal_is_sent()
    {
        var signal = new Signal();
        var heard = new List<string>();
        void Second() => heard.Add("second");
        void First()
        {
            heard.Add("first");
            // A send goes to those who listened when it began: Second is still called in the first
            // send although removed, and the third only in the next.
            signal.Remove(First);
            signal.Remove(Second);
            signal.Add(() => heard.Add("third"));
        }
        signal.Add(First);
        signal.Add(Second);

        signal.Send();
        signal.Send();

        Assert.That(heard, Is.EqualTo(new[] { "first", "second", "third" }));
    }

    [Test]
    public void Sending_makes_no_garbage()
    {
        var sum = 0;
        var signal = new Signal<int, float>();
        signal.Add((count, _) => sum += count);
        signal.Add((_, _) => sum++);
        // Sent once before measuring, so that one-time costs of the first call don't count. It
        // also adds to the sum: 101 sends of 1 + 1 make 202.
        signal.Send(1, 2);

        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 100; i++) signal.Send(1, 2);

        Assert.That(GC.GetAllocatedBytesForCurrentThread() - before, Is.Zero);
        Assert.That(sum, Is.EqualTo(202));
    }
}
