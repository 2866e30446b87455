namespace KeepTheLamp;

// Reports about the player that some stores want.
public sealed partial class GameSDK
{
    public void SubmitRoleCreate(RoleReport role) => Submit("SubmitRoleCreate", role);

    public void SubmitRoleLogin(RoleReport role, string time) => Submit("SubmitRoleLogin", role, time);

    public void SubmitRoleLevel(RoleReport role, int oldLevel, int newLevel, string time) =>
        Submit("SubmitRoleLevel", role, oldLevel, newLevel, time);

    public void SubmitRoleYuanbao(RoleReport role, int old, int change, int type, string time, string changeMsg) =>
        Submit("SubmitRoleYuanbao", role, old, change, type, time, changeMsg);

    public void SubmitRoleLogout(RoleReport role, string time) => Submit("SubmitRoleLogout", role, time);

    private static void Submit(string method, RoleReport role, params object[] more) => Host?.Call(method, [.. role.Arguments, .. more]);
}
