/*
 * Looks for public component fields that are still null after loading although their type carries
 * no "?". LookOver walks each template root and its children and builds the path for the fault,
 * while Unset checks one component and goes down into the records it holds.
 */
using System.Collections;
using System.Reflection;

namespace KeepTheLamp.Tests.Content;

/// <summary>The compiler trusts that templates fill the fields of components. One that may stay empty says so with a "?".</summary>
public sealed class UnsetFieldTests : TableCheck
{
    private static readonly NullabilityInfoContext nullability = new();

    [Test]
    public void Templates_and_scenes_fill_every_field_that_may_not_be_empty()
    {
        foreach (var (file, root) in TemplateTests.Roots) LookOver(root, file + " ");
    }

    [Test]
    public void A_forgotten_field_is_named()
    {
        var template = ObjectReader.ReadTemplate("Ask.xml", """<Object name="Ask"><CommonMsgDialog/><ListView/></Object>""");

        Assert.That(template.Root.Components.SelectMany(Unset), Is.EqualTo(new[] { "CommonMsgDialog.msgTF" }));
    }

    private void LookOver(SceneObject thing, string above)
    {
        foreach (var field in thing.Components.SelectMany(Unset)) faults.Add(above + thing.Name, $"{field} is not set");
        foreach (var child in thing.Children) LookOver(child, $"{above}{thing.Name}/");
    }

    private static IEnumerable<string> Unset(object owner)
    {
        foreach (var field in owner.GetType().GetFields(BindingFlags.Public | BindingFlags.Instance))
        {
            // Skips fields that FieldMap does not know and those of a type that templates are not
            // expected to fill. For a list the type of its items decides.
            if (FieldMap.Of(owner.GetType()).Find(field.Name) is not { } data || !IsForTemplates(data.ItemType ?? data.Type)) continue;

            var (name, value) = ($"{owner.GetType().Name}.{field.Name}", field.GetValue(owner));
            if (value == null && nullability.Create(field).ReadState == NullabilityState.NotNull) yield return name;

            // A list is searched item by item, and a single value as a list of one. OfType drops
            // nulls, so an empty record field is named once and not entered.
            var records = (value as IList ?? new[] { value }).OfType<object>().Where(item => IsRecord(item.GetType()));
            foreach (var inner in records.SelectMany(Unset)) yield return $"{name}: {inner}";
        }
    }

    private static bool IsForTemplates(Type type) =>
        type.IsValueType || type == typeof(string) || type.IsAssignableTo(typeof(Asset)) || ReferenceResolver.Takes(type) || IsRecord(type);

    private static bool IsRecord(Type type) => type.IsDefined(typeof(RecordAttribute), inherit: true);
}
