using System.Collections;

namespace KeepTheLamp.Engine;

/// <summary>Fills a list or array field of a template, whose entries become known one after the other.</summary>
internal sealed class FieldList
{
    private readonly IList list;

    public FieldList(DataField field, object record, int count)
    {
        if (field.Type.IsArray) list = Array.CreateInstance(field.ItemType!, count);
        else
        {
            list = (IList)Activator.CreateInstance(field.Type)!;
            var empty = field.ItemType!.IsValueType ? Activator.CreateInstance(field.ItemType) : null;
            for (var i = 0; i < count; i++) list.Add(empty);
        }
        field.Set(record, list);
    }

    public Action<object?> Setter(int index) => value => list[index] = value;
}
