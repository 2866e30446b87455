/*
 * Copies in two passes: CopyTree first builds the new objects and components and notes in a map
 * which copy belongs to which original, then CopyFields fills in the data. A field can therefore
 * refer to a component that comes later in the tree, because its copy exists by then. Copy wakes
 * the result, while CopyPattern leaves it asleep.
 */
using System.Collections;

namespace KeepTheLamp.Engine;

/// <summary>Copies a tree of objects so that references within it point into the copy.</summary>
internal sealed class Copier
{
    private readonly Dictionary<EngineObject, EngineObject> copies = [];

    /// <summary>Returns after all <c>OnCreate</c> and <c>OnActive</c> of the copy.</summary>
    public static SceneObject Copy(SceneObject original, SceneObject? parent, Vector2? localPosition = null)
    {
        var copy = CopyPattern(original);
        copy.BringToLife(parent);
        // Set before Wake, so that the callbacks run there already read this position.
        if (localPosition is { } place) copy.Transform.LocalPosition = place;
        if (copy.IsActive) Life.Wake(copy);
        return copy;
    }

    /// <summary>A copy in which nothing runs, for a template within a template.</summary>
    public static SceneObject CopyPattern(SceneObject original)
    {
        var copier = new Copier();
        var copy = copier.CopyTree(original);
        foreach (var (from, to) in copier.copies)
        {
            // CopyTree has already carried over the transforms with CopyFrom.
            if (from is Component component and not Transform) copier.CopyFields(component, to);
        }
        return copy;
    }

    private SceneObject CopyTree(SceneObject original)
    {
        var copy = SceneObject.Pattern(original.Name, original.Transform is RectTransform);
        copy.Tag = original.Tag;
        copy.Layer = original.Layer;
        copy.SetActive(original.IsActiveSelf);
        copy.Transform.CopyFrom(original.Transform);
        copies[original] = copy;
        copies[original.Transform] = copy.Transform;

        foreach (var component in original.Components)
        {
            if (component is Transform) continue;
            copies[component] = copy.AddComponent(component.GetType());
        }
        foreach (var child in original.Children) CopyTree(child).SetParent(copy);
        return copy;
    }

    private void CopyFields(object from, object to)
    {
        foreach (var field in FieldMap.Of(from.GetType()).Fields)
        {
            var value = field.Get(from);
            // Setting enabled here calls no callback, since the new component has not been created
            // or activated yet.
            field.Set(to, field.IsPlain ? value : CopyValue(value));
        }
    }

    private object? CopyValue(object? value)
    {
        switch (value)
        {
            case null:
                return null;
            case EngineObject reference:
                // A reference that leads out of the copied tree isn't in the map and keeps its
                // target: a door's own handle becomes the new handle, but a lamp elsewhere stays
                // the same lamp.
                return copies.GetValueOrDefault(reference, reference);
            case Array array:
                var newArray = Array.CreateInstance(array.GetType().GetElementType()!, array.Length);
                for (var i = 0; i < array.Length; i++) newArray.SetValue(CopyValue(array.GetValue(i)), i);
                return newArray;
            case IList list:
                var newList = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (var item in list) newList.Add(CopyValue(item));
                return newList;
            case Binding binding:
                return binding.For((Component)copies.GetValueOrDefault(binding.Target, binding.Target));
            default:
                // Other classes without the Record attribute are shared with the original. A
                // record is copied once per place that holds it, so two fields with the same
                // record end up with two.
                if (!value.GetType().IsDefined(typeof(RecordAttribute), inherit: true)) return value;
                var record = Activator.CreateInstance(value.GetType())!;
                CopyFields(value, record);
                return record;
        }
    }
}
