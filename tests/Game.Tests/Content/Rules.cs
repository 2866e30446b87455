namespace KeepTheLamp.Tests.Content;

/// <summary>Questions that the rules of many tables ask.</summary>
public static class Rules
{
    public static void NeedText(this Faults faults, string where, string key)
    {
        faults.NeedOneOf(where, key, TestTables.English.Keys, "text in I18N_EN_US.json");
        faults.NeedOneOf(where, key, TestTables.Chinese.Keys, "text in I18N_ZH_CN.json");
    }

    public static void NeedItem(this Faults faults, string where, string id) =>
        faults.NeedOneOf(where, id, MetaItemConfig.instance.itemList.Select(item => item.ID), "item");

    /// <param name="kind">What the name should be the name of.</param>
    public static void NeedOneOf(this Faults faults, string where, string name, IEnumerable<string> known, string kind)
    {
        if (!known.Contains(name)) faults.Add(where, $"there is no {kind} \"{name}\"", name, known);
    }

    public static void Need(this Faults faults, string where, bool holds, string otherwise)
    {
        if (!holds) faults.Add(where, otherwise);
    }
}
