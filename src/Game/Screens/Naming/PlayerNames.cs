using System.Buffers;

namespace KeepTheLamp;

/// <summary>The rules for players' names.</summary>
public static class PlayerNames
{
    private const int Longest = 7;

    private static readonly SearchValues<char> refused = SearchValues.Create(
        [.. " ~!#$%^&*()=+[]{};:/?.,><|@'\"`-", '！', '·', '￥', '…', '—', '（', '）', '、', '；', '：', '。', '，', '》', '《']);

    public static bool IsFit(string name) => name != "" && ComplaintAbout(name, current: "") == null;

    /// <summary>Whether a name is allowed. If not, a tip says why.</summary>
    public static bool Check(string name, string current = "")
    {
        if (name == "") return false;
        if (ComplaintAbout(name, current) is not { } key) return true;

        TipsMgr.Instance.OpenTips(LanguageConfig.Instance.GetUIStr(key));
        return false;
    }

    private static string? ComplaintAbout(string name, string current) =>
        name.Length > Longest ? "NamingUI_02"
        : name == current ? "NamingUI_04"
        : name.AsSpan().ContainsAny(refused) ? "NamingUI_03"
        : null;
}
