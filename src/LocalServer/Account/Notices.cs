using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>Answers that are the same for everybody.</summary>
internal sealed class Notices : Topic
{
    [Answers(GameConst.NoticeRequest)]
    private NoticeResponse PinUp(NoticeRequest _) => new() { Content = QuillBoxFacade.I18N.GetText("Notice_Board") };

    [Answers(GameConst.GameConfigVersionRequest)]
    private GameConfigVersionResponse TellWhereTablesAre(GameConfigVersionRequest _) => new() { Version = LocalWorld.ContentAddress };
}
