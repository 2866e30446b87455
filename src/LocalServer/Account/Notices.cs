using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>Answers requests whose answer is the same for every player: the news and the address of the tables.</summary>
internal sealed class Notices : Topic
{
    [Answers(GameConst.NoticeRequest)]
    private NoticeResponse PinUp(NoticeRequest _) => new() { Content = QuillBoxFacade.I18N.GetText("Notice_Board") };

    [Answers(GameConst.GameConfigVersionRequest)]
    private GameConfigVersionResponse TellWhereTablesAre(GameConfigVersionRequest _) => new() { Version = LocalWorld.ContentAddress };
}
