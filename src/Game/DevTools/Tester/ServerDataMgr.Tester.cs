using Pb;

namespace KeepTheLamp;

// What a tester asks the server: gifts and other short cuts.
public sealed partial class ServerDataMgr
{
    [NoScripts]
    public void OnRpgGMCommond(GMOper oper, int value) => Ask(
        GameConst.RpgGMCommond, new RpgGMCommond { Oper = (int)oper, Value = value }, RpgGMCommondResponse.Parser,
        answer => GMMgr.Instance.OnRpgGMCommondResponse((GMOper)answer.Oper, answer.Value));
}
