/*
 * Fills a record by reflection and compares two records field by field, so that a field which gets
 * lost between saving and loading shows up with its path. Fill asks Value for each field, and
 * Value comes back to Fill, FillArray or FillList for what is nested. Differences goes through the
 * same fields by way of FieldsOf and returns nothing when the records agree. The counter belongs
 * to the instance, so records that must not share values need the same Filler.
 */
using System.Collections;
using System.Reflection;

namespace KeepTheLamp.Tests.State.Saving;

/// <summary>Fills records with values of which no two are alike, and finds what differs between two records.</summary>
internal sealed class Filler
{
    private const BindingFlags Fields = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>
    /// Raised before each use, so the first value is 1001. A short has room up to 32767; beyond
    /// that the cast would wrap round.
    /// </summary>
    private int last = 1000;

    public void Fill(object record)
    {
        foreach (var field in FieldsOf(record)) field.SetValue(record, Value(field.FieldType, field.GetValue(record)));
    }

    /// <param name="unsaved">Fields by class and name that aren't looked at.</param>
    public static IEnumerable<string> Differences(object? one, object? other, ICollection<string> unsaved, string path = "")
    {
        // Settles nulls and unequal types: two nulls agree, null and a record don't. Below this
        // line both sides have the same type.
        if (one is null || other is null || one.GetType() != other.GetType()) return Equals(one, other) ? [] : [$"{path}: {one} / {other}"];
        if (one is ICollection list && other is ICollection others)
        {
            // Unequal lengths are reported by their counts alone, since Zip would stop at the
            // shorter list and pass over the rest.
            return list.Count != others.Count
                ? [$"{path}: {list.Count} / {others.Count}"]
                : list.Cast<object?>().Zip(others.Cast<object?>())
                    .SelectMany((pair, i) => Differences(pair.First, pair.Second, unsaved, $"{path}[{i}]"));
        }
        if (one is Balance money) return Differences(money.Amount, ((Balance)other).Amount, unsaved, path);
        if (one is not IJsonSerializable) return Equals(one, other) ? [] : [$"{path}: {one} / {other}"];

        // The key uses the class that declares the field, so an inherited field has to be listed
        // under its base class, not under the class of the record.
        return FieldsOf(one)
            .Where(field => !unsaved.Contains($"{field.DeclaringType!.Name}.{field.Name}"))
            .SelectMany(field => Differences(field.GetValue(one), field.GetValue(other), unsaved, $"{path}.{field.Name}"));
    }

    private object? Value(Type type, object? now)
    {
        // Turns the present value round. Null, as it comes from FillArray, gives false.
        if (type == typeof(bool)) return now is false;
        if (type == typeof(int)) return ++last;
        if (type == typeof(uint)) return (uint)++last;
        if (type == typeof(short)) return (short)++last;
        // Fills the upper half: 1001 << 32 has only zeros in its lower 32 bits, so a long that is
        // cut down to an int is noticed.
        if (type == typeof(long)) return (long)++last << 32;
        if (type == typeof(float)) return ++last + 0.1f;
        // Quotation marks and a character outside ASCII put escaping and encoding to the test.
        if (type == typeof(string)) return $"text \"{++last}\" 灯";
        if (type == typeof(Balance)) return new Balance { Amount = ++last };
        if (type == typeof(Vector3)) return new Vector3(++last, 0, -0.5f);
        if (type == typeof(QBIntVector2)) return new QBIntVector2(++last, ++last);
        if (type == typeof(BuildingStuffVoBasic)) return null;
        if (type.IsArray) FillArray((Array)now!);
        else if (now is IList list) FillList(list, type.GetGenericArguments()[0]);
        else if (typeof(IJsonSerializable).IsAssignableFrom(type))
        {
            now ??= Activator.CreateInstance(type);
            Fill(now!);
        }
        // Arrays, lists and records were filled in place and go back as the same object. A type
        // that no branch knows keeps its value.
        return now;
    }

    private void FillArray(Array array)
    {
        for (var i = 0; i < array.Length; i++) array.SetValue(Value(array.GetType().GetElementType()!, null), i);
    }

    private void FillList(IList list, Type type)
    {
        // With at least two elements a change of order can be seen as well.
        var count = Math.Max(2, list.Count);
        list.Clear();
        if (type == typeof(BuildingStuffVoBasic)) AddEveryKind(list);
        else
        {
            // Value turns the given bool round: i = 0 passes true and stores false, i = 1 passes
            // false and stores true.
            for (var i = 0; i < count; i++) list.Add(Value(type, type == typeof(bool) ? i % 2 == 0 : null));
        }
    }

    private void AddEveryKind(IList stuff)
    {
        for (var kind = 'a'; kind <= 'j'; kind++)
        {
            var record = BuildingStuffVoFactory.GetVoByClassName(kind.ToString())!;
            Fill(record);
            stuff.Add(record);
        }
    }

    private static IEnumerable<FieldInfo> FieldsOf(object record)
    {
        // Climbs from class to class, because GetFields doesn't return the private fields of a
        // base class. DeclaredOnly keeps inherited ones from coming twice.
        for (var type = record.GetType(); type != typeof(object); type = type!.BaseType)
        {
            var fields = type!.GetFields(Fields | BindingFlags.DeclaredOnly);
            // Fields set only at construction are passed over, except a Balance, whose amount is
            // part of what is compared.
            foreach (var field in fields.Where(field => !field.IsInitOnly || field.FieldType == typeof(Balance))) yield return field;
        }
    }
}
