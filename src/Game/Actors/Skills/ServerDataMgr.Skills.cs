using Pb;

namespace KeepTheLamp;

// What the game asks its server about the survivors' skills.
public sealed partial class ServerDataMgr
{
    public void OnSkillDataRequest() =>
        Ask(GameConst.SkillDataRequest, new SkillDataRequest(), SkillDataResponse.Parser, SkillDataMgr.Instance.OnSkillDataListRet);

    public void OnSkillUpgradeRequest(string[] skillID, int skillLv, SkillBuyType buyType, int moneyValue, bool showLoading) => Ask(
        GameConst.SkillUpgradeRequest,
        new SkillUpgradeRequest { SkillID = { skillID }, SkillLv = skillLv, BuyType = (int)buyType, MoneyValue = moneyValue },
        SkillUpgradeResponse.Parser, SkillDataMgr.Instance.OnSkillUpgradeRet, showLoading,
        ifLost: moneyValue == 0 && !showLoading ? IfLost.TryQuietly : IfLost.TellPlayer);
}
