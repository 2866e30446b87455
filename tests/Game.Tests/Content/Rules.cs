namespace KeepTheLamp.Tests.Content;

/// <summary>Checks that the tests of many tables use.</summary>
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

    /// <summary>The game finds these rows by their place, so ids run 1, 2, 3 without gaps.</summary>
    public static void NeedPlaces<T>(this Faults faults, string where, T[] rows, Func<T, int> id)
    {
        for (var i = 0; i < rows.Length; i++) faults.Need($"{where}, row {i + 1}", id(rows[i]) == i + 1, $"has the id {id(rows[i])}");
    }

    /// <param name="rows">A table whose rows are found by their place.</param>
    public static void NeedRow(this Faults faults, string where, int id, Array rows) =>
        faults.Need(where, id >= 1 && id <= rows.Length,
            $"there is no {rows.GetType().GetElementType()!.Name} {id}, the last one is {rows.Length}");
}
