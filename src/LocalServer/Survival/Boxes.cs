using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>Reward boxes, and the skills that can lie in them.</summary>
internal sealed class Boxes : Topic
{
    [Answers(GameConst.OpenBoxNewRequest)]
    private OpenBoxNewResponse Open(OpenBoxNewRequest _)
    {
        if (The<Account>().saved.boxes < 1) throw new Refusal(ServerError.NotOwned);

        var found = MetaItemDropConfig.instance.Roll(TreasureBoxListDialogMediator.BoxDrop);
        return new OpenBoxNewResponse { GetItem = { found.Select(item => new Item { Id = item.metaID, Num = (uint)item.num }) } };
    }

    /// <summary>The game has opened one by itself, and its save will hold what was in it.</summary>
    [Answers(GameConst.GameOpenBoxRequest)]
    private GameOpenBoxResponse NoteOpened(GameOpenBoxRequest _) => new();

    [Answers(GameConst.ChangeCoinRequest)]
    private ChangeCoinResponse TurnIntoCoins(ChangeCoinRequest _) => new();

    [Answers(GameConst.LevelUpSkillRequest)]
    private LevelUpSkillResponse Raise(LevelUpSkillRequest _) => new();
}
