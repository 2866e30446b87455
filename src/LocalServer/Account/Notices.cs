using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>What anybody may ask before logging in.</summary>
internal sealed class Notices : Topic
{
    [Answers(GameConst.GameConfigVersionRequest)]
    private GameConfigVersionResponse TellWhereTablesAre(GameConfigVersionRequest _) => new() { Version = LocalWorld.ContentAddress };
}
