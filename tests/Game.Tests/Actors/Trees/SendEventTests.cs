using System.Text;
using KeepTheLamp.Engine.Trees;

namespace KeepTheLamp.Tests.Actors.Trees;

public sealed class SendEventTests : CorridorTest
{
    [TestCase("""argument2="$aim" """, ExpectedResult = 0)]
    [TestCase("""argument1="$aim" argument3="$aim" """, ExpectedResult = 1)]
    [TestCase("""argument1="$aim" argument2="$vo" """, ExpectedResult = 2)]
    [TestCase("""argument1="$aim" argument2="$vo" argument3="$aim" """, ExpectedResult = 3)]
    public int The_game_hears_an_event_with_its_arguments_up_to_the_first_gap(string arguments)
    {
        const string news = nameof(BDConfig.EVENT.THROW_ITEM);
        var tree = hero.SceneObject.AddComponent<BehaviorTree>();
        var source = $"""<Tree><SendEventBD eventKey="{news}" isSendNotify="true" {arguments}/></Tree>""";
        tree.tree = TreeReader.Read("Event", Encoding.UTF8.GetBytes(source));
        tree.SetVariable("aim", hero.SceneObject);
        tree.SetVariable("vo", hero);
        var (bus, count, heard) = (QuillBoxFacade.NOTIFY, -1, false);
        tree.RegisterEvent(news, () => Listen(0, () => bus.AddListener(news, () => heard = true)));
        tree.RegisterEvent<object>(news, _ => Listen(1, () => bus.AddListener<object>(news, _ => heard = true)));
        tree.RegisterEvent<object, object>(news, (_, _) => Listen(2, () => bus.AddListener<object, object>(news, (_, _) => heard = true)));
        tree.RegisterEvent<object, object, object>(
            news, (_, _, _) => Listen(3, () => bus.AddListener<object, object, object>(news, (_, _, _) => heard = true)));
        game.Step(0.1f);

        Assert.That(heard);
        return count;

        // The behaviour tree gets the event first. The bus takes only one kind of listener for each name.
        void Listen(int sent, Action onTheBus)
        {
            count = sent;
            onTheBus();
        }
    }
}
