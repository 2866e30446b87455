/*
 * Checks the tables behind texts that are found by row number, by error code or by key. Rows found
 * by number must have ids that run from 1 without gaps, and some tables must reach a given row.
 * Keys are gathered from other tables and from GetUIStr calls in the Game sources, and each must
 * be an ID in the ui list of the language table.
 */
using System.Text.RegularExpressions;

namespace KeepTheLamp.Tests.Content;

/// <summary>Texts that screens ask for by key or number, and the server by error code.</summary>
public sealed partial class ScreenTextTableTests : TableCheck
{
    private static IEnumerable<string> Keys => LanguageConfig.Instance.ui.Select(text => text.ID);

    [Test]
    public void Rows_by_their_place()
    {
        faults.NeedPlaces("Tables/Language.json tips", LanguageConfig.Instance.tips, row => row.ID);
        // Together with the check of places above, this makes sure that a row with the id 21
        // exists, not just that there are 21 rows.
        faults.NeedRow("Tables/Language.json tips", 21, LanguageConfig.Instance.tips);
        faults.NeedPlaces("Tables/Tips.json tips", TipsConfig.Instance.tips, row => row.ID);
        faults.NeedRow("Tables/Tips.json tips", 7, TipsConfig.Instance.tips);
        faults.NeedPlaces("Tables/PrefabPath.json prefab", PrefabConfig.Instance.prefab, row => row.ID);
        faults.NeedPlaces("Tables/Errorcode.json ErrorCode", ErrorCodeConfig.Instance.ErrorCode, row => row.ID);
        // Goes through the enum and not the table, so a new ServerError without a row fails here.
        // None is no error and needs no text.
        foreach (var reason in Enum.GetValues<ServerError>().Where(reason => reason != ServerError.None))
            faults.Need($"Tables/Errorcode.json ErrorCode {(int)reason}",
                ErrorCodeConfig.Instance.GetErrorCodeInfoById((int)reason) != null, $"has to say {reason}");
    }

    [Test]
    public void Keys_that_tables_name()
    {
        foreach (var house in DefendConfig.Instance.safezone) NeedKey($"Tables/TD.json safezone {house.ID}.house_Des", house.house_Des);
        // The key is put together from the id: a cannon "X" needs the text "X_Desc".
        foreach (var cannon in DefendConfig.Instance.ammunition) NeedKey($"Tables/TD.json ammunition {cannon.ID}", cannon.ID + "_Desc");
        foreach (var level in MetaWorkshopConfig.instance.levelupInfoList)
            NeedKey($"Tables/WorkshopConfig.json levelupInfoList {level.type} {level.level}.name", level.name);
        foreach (var tab in RankConfig.Instance.RankList) NeedKey($"Tables/Rank.json RankList {tab.ID}.title", tab.title);
        // Each of the three keys may be empty, which means that the page does not show that text.
        foreach (var page in RankConfig.Instance.SubRank)
            foreach (var key in new[] { page.pageName, page.paramTitle, page.paramField }.Where(key => key != ""))
                NeedKey($"Tables/Rank.json SubRank {page.ID}", key);
        // A trigger type without any triggers may give null, which counts as an empty list.
        foreach (var type in Enum.GetValues<GiftPackTriggerInfo.TriggerType>())
            foreach (var trigger in GiftPackConfig.Instance.GetAllTriggersByType(type) ?? [])
                NeedKey($"Tables/GiftPackConfig.json trigger {trigger.ID}.DEC", trigger.DEC);
    }

    [Test]
    public void Keys_that_the_code_names()
    {
        var source = Path.Combine(ContentFolder.Locate(), "../src/Game");
        // Reads whole files, comments included, but leaves out the build output in obj.
        foreach (var file in Directory.EnumerateFiles(source, "*.cs", SearchOption.AllDirectories).Where(file => !file.Contains("/obj/")))
            foreach (Match asked in AskedKey().Matches(File.ReadAllText(file)))
                NeedKey(Path.GetRelativePath(source, file), asked.Groups[1].Value);
    }

    private void NeedKey(string where, string key) => faults.NeedOneOf(where, key, Keys, "text in Language.json");

    /// <summary>
    /// Sees only a key written as a plain literal that is the sole argument; keys put together at
    /// run time do not match.
    /// </summary>
    [GeneratedRegex("""GetUIStr\("(\w+)"\)""")]
    private static partial Regex AskedKey();
}
