using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    public void OnSkillDataRequest() =>
        Ask(GameConst.SkillDataRequest, new SkillDataRequest(), SkillDataResponse.Parser, SkillDataMgr.Instance.OnSkillDataListRet);

    /// <param name="buyType">1 and 3 pay with diamonds, 2 and 4 with coins; from 3 on it is for the first level.</param>
    public void OnSkillUpgradeRequest(string[] skillID, int skillLv, int buyType, int moneyValue, bool showLoading) => Ask(
        GameConst.SkillUpgradeRequest,
        new SkillUpgradeRequest { SkillID = { skillID }, SkillLv = skillLv, BuyType = buyType, MoneyValue = moneyValue },
        SkillUpgradeResponse.Parser, SkillDataMgr.Instance.OnSkillUpgradeRet, showLoading);
}
