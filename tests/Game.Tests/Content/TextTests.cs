/*
 * Checks the texts from both ends: that the English and Chinese tables match, and that nothing in
 * the tables is left over. The latter relies on ShownTexts, which answers whether a key, a phrase
 * or a table column is used. The column test finds the tables by reflection, so a new table reader
 * is covered without being listed here.
 */
using System.Collections;
using System.Reflection;
using System.Text.RegularExpressions;

namespace KeepTheLamp.Tests.Content;

public sealed partial class TextTests : TableCheck
{
    /// <summary>Text keys that the game no longer uses. Scripts of updates may still name them.</summary>
    private static readonly string[] keptForScripts =
    [
        "ShareMsg_02", "DailyReward_05", "Msg_ConfirmBuy_BuJi", "Msg_ConfirmBuy_TuZhi", "AirdropUI01", "ItemListUI01", "RankUI04",
        "为什么失败？！@！@#\n", "获得{0} X{1}", "00时00分00秒", "使用", "出售", "卸载", "合成", "装备", "￥ ",
    ];

    [Test]
    public void Both_languages_say_the_same()
    {
        foreach (var (key, english) in TestTables.English)
        {
            var where = "Tables/I18N_ZH_CN.json " + key;
            // A missing text is reported once, and the checks below are skipped because there is
            // nothing to compare.
            if (!TestTables.Chinese.TryGetValue(key, out var chinese))
            {
                faults.Add(where, "is missing");
                continue;
            }

            faults.Need(where, english != "" && chinese != "", "is empty");
            // Compares sets, so order and repetition are free: a text with {0} and {1} matches one
            // with {1}, {0} and {0} again, but not one with {0} alone.
            faults.Need(where, Placeholders(english).SetEquals(Placeholders(chinese)), "has other placeholders than the English");
        }
        foreach (var key in TestTables.Chinese.Keys.Except(TestTables.English.Keys))
            faults.Add("Tables/I18N_EN_US.json " + key, "is missing");
    }

    [Test]
    public void Every_text_is_shown_somewhere()
    {
        foreach (var key in TestTables.English.Keys.Except(keptForScripts))
            faults.Need("Tables/I18N_EN_US.json " + key, ShownTexts.HasKey(key), "is shown by nothing");
        foreach (var key in LanguageConfig.Instance.ui.Select(row => row.ID).Except(keptForScripts))
            faults.Need("Tables/Language.json ui " + key, ShownTexts.HasKey(key), "is shown by nothing");
        foreach (var phrase in PhraseTests.English.Keys.Except(keptForScripts))
            faults.Need($"Tables/Phrases_EN_US.json \"{phrase}\"", ShownTexts.HasPhrase(phrase), "is said by nothing");
    }

    [Test]
    public void Every_text_in_a_table_is_read()
    {
        // Picks the classes that derive directly from TableReader, whatever its type argument, and
        // treats their public array fields as sheets.
        foreach (var reader in typeof(Phrases).Assembly.GetTypes().Where(type => type.BaseType is { IsGenericType: true } above
            && above.GetGenericTypeDefinition() == typeof(TableReader<>)))
            foreach (var sheet in reader.GetFields().Where(field => field.FieldType.IsArray))
            {
                // Instance is a static property declared one level above TableReader. GetProperty
                // doesn't find inherited static members by default, so it is asked of the
                // declaring class itself.
                var rows = (IList)sheet.GetValue(reader.BaseType!.BaseType!.GetProperty("Instance")!.GetValue(null))!;
                // Properties without a setter are computed and can't come from the table.
                var columns = sheet.FieldType.GetElementType()!.GetProperties().Where(column => column.CanWrite);
                foreach (var column in columns.Where(column => !ShownTexts.Reads(column)))
                    faults.Need($"Tables, {reader.Name} {sheet.Name}.{column.Name}",
                        rows.Cast<object>().All(row => column.GetValue(row) is null or ""), "is read by nothing");
            }
    }

    private static HashSet<string> Placeholders(string text) => [.. Placeholder().Matches(text).Select(match => match.Value)];

    /// <summary>
    /// Counts a single digit in braces or the player name marker as a placeholder.
    /// </summary>
    [GeneratedRegex(@"\{\d\}|<PlayerName>")]
    private static partial Regex Placeholder();
}
