using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>Opens reward boxes, which can contain skills.</summary>
internal sealed class Boxes : Topic
{
    [Answers(GameConst.OpenBoxNewRequest)]
    private OpenBoxNewResponse Open(OpenBoxNewRequest _)
    {
        if (The<Account>().saved.boxes < 1) throw new Refusal(ServerError.NotOwned);

        var found = MetaItemDropConfig.instance.Roll(TreasureBoxListDialogMediator.BoxDrop);
        return new OpenBoxNewResponse { GetItem = { found.Select(item => new Item { Id = item.metaID, Num = (uint)item.num }) } };
    }

    /// <summary>Notes a box that the game has opened itself. Its contents are in the game's save.</summary>
    [Answers(GameConst.GameOpenBoxRequest)]
    private GameOpenBoxResponse NoteOpened(GameOpenBoxRequest _) => new();

    [Answers(GameConst.ChangeCoinRequest)]
    private ChangeCoinResponse TurnIntoCoins(ChangeCoinRequest _) => new();

    [Answers(GameConst.LevelUpSkillRequest)]
    private LevelUpSkillResponse Raise(LevelUpSkillRequest _) => new();
}
