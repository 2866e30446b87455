namespace KeepTheLamp.Tests.State;

/// <summary>Tests that begin with a new player at the start of a run.</summary>
public abstract class WithGame : LoggedInTest
{
    protected static VoManger Game => VoManger.instance;

    protected static PlayerVo Player => Current.Player;

    protected static GameVo Run => Current.Run;

    [SetUp]
    public void StartRun() => game.NewRun();

    protected static ItemVo Carry(string id, int num = 1, int durability = 10, int reformLv = 0, int fromScene = ItemVo.FromCity)
    {
        Player.AddItemVoNumInBag(id, num, durability, reformLv, fromScene);
        return Player.bagList.FindLast(item => item.metaID == id && item.fromScene == fromScene)!;
    }

    protected static void PutOn(ItemVo item, ItemVo?[] slots, int slot)
    {
        slots[slot] = item;
        (item.isWear, item.wearIndex) = (true, slot);
    }

    /// <summary>How often an action sends an event in the same frame.</summary>
    protected static int Heard(string name, Action action)
    {
        var times = 0;
        void Count() => times++;
        QuillBoxFacade.NOTIFY.AddListener(name, Count);
        action();
        World.Step(0);
        QuillBoxFacade.NOTIFY.RemoveListener(name, Count);
        return times;
    }
}
