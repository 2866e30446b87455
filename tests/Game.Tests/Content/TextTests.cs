using System.Text.RegularExpressions;

namespace KeepTheLamp.Tests.Content;

public sealed partial class TextTests : TableCheck
{
    [Test]
    public void Both_languages_say_the_same()
    {
        foreach (var (key, english) in TestTables.English)
        {
            var where = "Tables/I18N_ZH_CN.json " + key;
            if (!TestTables.Chinese.TryGetValue(key, out var chinese))
            {
                faults.Add(where, "is missing");
                continue;
            }

            faults.Need(where, english != "" && chinese != "", "is empty");
            faults.Need(where, Placeholders(english).SetEquals(Placeholders(chinese)), "has other placeholders than the English");
        }
        foreach (var key in TestTables.Chinese.Keys.Except(TestTables.English.Keys))
            faults.Add("Tables/I18N_EN_US.json " + key, "is missing");
    }

    private static HashSet<string> Placeholders(string text) => [.. Placeholder().Matches(text).Select(match => match.Value)];

    [GeneratedRegex(@"\{\d\}|<PlayerName>")]
    private static partial Regex Placeholder();
}
