namespace KeepTheLamp;

/// <summary>Who the player is in the game, as every report to the store begins.</summary>
/// <param name="Yuanbao">The store's word for diamonds.</param>
public sealed record RoleReport(
    string OpenId, int UserId, string RoleId, string RoleName, int Level,
    string ServerId, string ServerName, int Vip, int Yuanbao, string RoleCTime)
{
    /// <summary>In the order that the host expects.</summary>
    public object[] Arguments => [OpenId, UserId, RoleId, RoleName, Level, ServerId, ServerName, Vip, Yuanbao, RoleCTime];
}
