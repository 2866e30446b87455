/*
 * Builds the objects of one file in a single walk over its XML, with a new reader for each file.
 * ReadObject makes an object, hangs it below its parent and lets Fill set its attributes and then
 * its child elements, which leads back to ReadObject for objects and to FillRecord for components
 * and the records nested in them. References to other things are collected on the way and resolved
 * when the whole tree stands. A bad attribute or element is logged through Complain and skipped,
 * while a template without a single root object throws.
 */
using System.Xml;
using System.Xml.Linq;

namespace KeepTheLamp.Engine;

/// <summary>
/// Reads templates and scenes. An <c>Object</c> element is an object, <c>Use</c> puts a template in its place, and any other
/// element is a component with its fields as attributes. What is wrong is logged with file, line, object and field, and left
/// out; the rest loads.
/// </summary>
[NoScripts]
internal sealed class ObjectReader
{
    private readonly string file;
    /// <summary>
    /// The resolver gets this same list before anything is in it, so ReadRoots has to fill it
    /// before it calls Resolve.
    /// </summary>
    private readonly List<SceneObject> roots = [];
    private readonly ReferenceResolver references;

    private ObjectReader(string file)
    {
        this.file = file;
        references = new ReferenceResolver(roots, Complain);
    }

    /// <exception cref="FormatException">The file is no XML, or holds no object.</exception>
    public static ObjectTemplate ReadTemplate(string file, string text)
    {
        var reader = new ObjectReader(file);
        reader.ReadRoots([Parse(file, text)]);
        // The list is empty when Make refused the root element. That was logged already, but a
        // template cannot do without its root, so this throws as well.
        return reader.roots is [var root]
            ? new ObjectTemplate(root)
            : throw new FormatException($"{file}: a template begins with one Object");
    }

    /// <summary>
    /// The objects are the children of the file's root element, whose own name and attributes are
    /// not looked at. Broken XML is logged and gives an empty array instead of an exception.
    /// </summary>
    public static SceneObject[] ReadScene(string file, string text)
    {
        var reader = new ObjectReader(file);
        try
        {
            reader.ReadRoots(Parse(file, text).Elements());
        }
        catch (FormatException fault)
        {
            Log.Error(fault.Message);
        }
        return [.. reader.roots];
    }

    public static XElement Parse(string file, string text)
    {
        try
        {
            return XElement.Parse(text, LoadOptions.SetLineInfo);
        }
        catch (XmlException fault)
        {
            throw new FormatException($"{file}, line {fault.LineNumber}: {fault.Message}", fault);
        }
    }

    private void ReadRoots(IEnumerable<XElement> elements)
    {
        foreach (var element in elements) ReadObject(element, null);
        // Comes after the loop because a reference may name an object that stands further down or
        // below another root.
        references.Resolve();
    }

    private void ReadObject(XElement element, SceneObject? parent)
    {
        var made = Make(element, parent);
        if (made is null) return;

        // The object gets its parent before it is filled, so that complaints about its contents
        // can show the full path.
        if (parent is null) roots.Add(made);
        else made.SetParent(parent);
        Fill(made, element);
    }

    /// <summary>
    /// Null means that the element was reported and is dropped with all that is inside it. A
    /// template is copied, because Fill goes on to change the object and other Use elements start
    /// from the same root.
    /// </summary>
    private SceneObject? Make(XElement element, SceneObject? parent)
    {
        if (element.Name.LocalName == "Object") return SceneObject.Pattern("Object", HasRect(element, parent));

        var path = (string?)element.Attribute("template") ?? "";
        if (element.Name.LocalName == "Use" && Resources.Load<ObjectTemplate>(path) is { } template)
            return Copier.CopyPattern(template.Root);

        Complain(element, parent, element.Name.LocalName == "Use"
            ? Resources.WhyMissing(typeof(ObjectTemplate), path)
            : $"\"{element.Name.LocalName}\" stands where an Object or Use belongs");
        return null;
    }

    /// <summary>
    /// Has to be known before the object is made, since Place casts the transform to RectTransform
    /// for attributes such as "size". A parent with a rectangle passes the need on to its children;
    /// otherwise one such attribute, or one component for the canvas directly inside the element,
    /// is enough.
    /// </summary>
    private static bool HasRect(XElement element, SceneObject? parent) =>
        parent?.Transform is RectTransform
        || element.Attributes().Any(attribute => Place.IsRectOnly(attribute.Name.LocalName))
        || element.Elements().Any(part => ComponentTypes.Find(part.Name.LocalName)?.IsAssignableTo(typeof(IOnCanvas)) == true);

    /// <summary>An element may also stand for something that a used template made already: then it changes only what it names.</summary>
    private void Fill(SceneObject made, XElement element)
    {
        // OrderBy is stable: after anchor and pivot, the others keep their order in the file.
        // Attributes come before the child elements, so SetUsedField meets the components that the
        // template brought, not those that this element is about to add.
        foreach (var attribute in element.Attributes().OrderBy(attribute => Place.SettingOrder(attribute.Name.LocalName)))
            SetAttribute(made, attribute);

        foreach (var part in element.Elements())
        {
            if (part.Name.LocalName is "Object" or "Use")
            {
                // Filling the known child changes it in place; ReadObject would put a second one
                // beside it.
                if (FindUsed(made, part) is { } known) Fill(known, part);
                else ReadObject(part, made);
            }
            else ReadComponent(made, part);
        }
    }

    /// <summary>Within a Use, an Object with the name of a child that the template brought means that child.</summary>
    private static SceneObject? FindUsed(SceneObject made, XElement part) =>
        part.Name.LocalName == "Object" && part.Ancestors("Use").Any() && (string?)part.Attribute("name") is { } name
            ? made.Find(name)
            : null;

    /// <summary>
    /// Names of the object itself are tried first, then those of Place, then fields of a used
    /// template's components. A component's field called "scale" can therefore not be reached from
    /// here, as Place takes that name. Each attribute has its own catch, so a bad one does not stop
    /// the next.
    /// </summary>
    private void SetAttribute(SceneObject made, XAttribute attribute)
    {
        var name = attribute.Name.LocalName;
        try
        {
            switch (name)
            {
                case "name": made.Name = attribute.Value; break;
                case "tag": made.Tag = attribute.Value; break;
                case "layer": made.Layer = Layers.Number(attribute.Value); break;
                case "active": made.SetActive((bool)FieldValue.Parse(typeof(bool), attribute.Value)); break;
                // Make has used this one already. On an Object it falls through to the default and
                // is reported as unknown.
                case "template" when attribute.Parent!.Name.LocalName == "Use": break;
                default:
                    if (!Place.Set(made.Transform, name, attribute.Value)) SetUsedField(made, attribute);
                    break;
            }
        }
        catch (FormatException fault)
        {
            Complain(attribute, made, $"{name}: {fault.Message}");
        }
    }

    /// <summary>A used template takes fields of its components as attributes: "onClick", or "Label.text" for those of a child.</summary>
    private void SetUsedField(SceneObject made, XAttribute attribute)
    {
        // "Panel.Label.text" looks for the child "Panel/Label" and sets its field "text";
        // "onClick" has no dot and stays with the object itself. The first component that has such
        // a field gets the value.
        var path = attribute.Name.LocalName.Split('.');
        var owner = path.Length > 1 ? made.Find(string.Join('/', path[..^1])) : made;
        var component = attribute.Parent!.Name.LocalName == "Use"
            ? owner?.Components.FirstOrDefault(part => FieldMap.Of(part.GetType()).Find(path[^1]) != null)
            : null;

        // Also reached when the child was not found or the element is no Use. SetAttribute catches
        // this and adds file and line.
        if (component is null) throw new FormatException("neither an object nor its components have this");
        SetField(component, path[^1], attribute, made);
    }

    private void ReadComponent(SceneObject made, XElement element)
    {
        var name = element.Name.LocalName;
        if (ComponentTypes.Find(name) is not { } type)
        {
            Complain(element, made, $"there is no component {name}" + Nearest.Hint(name, ComponentTypes.Names));
            return;
        }
        // Within a Use, the component that is there already is changed and keeps the fields that
        // are not named. Elsewhere each element adds a component.
        var component = made.GetComponent(type) is { } known && element.Ancestors("Use").Any() ? known : made.AddComponent(type);
        FillRecord(component, element, made);
    }

    private void FillRecord(object record, XElement element, SceneObject owner)
    {
        foreach (var attribute in element.Attributes()) SetField(record, attribute.Name.LocalName, attribute, owner);
        foreach (var part in element.Elements()) ReadRecords(record, part, owner);
    }

    private void SetField(object record, string name, XAttribute attribute, SceneObject owner)
    {
        if (FindField(record, name, attribute, owner) is not { } field) return;
        try
        {
            if (field.ItemType is { } itemType)
            {
                // "a; b;" gives the two texts "a" and "b": the empty end is dropped and the space
                // trimmed.
                var texts = attribute.Value.Split(';', StringSplitOptions.RemoveEmptyEntries);
                // The list is in the field at full length before its entries are read. For floats,
                // "1;x;3" leaves 1, 0, 0, because the bad entry ends the loop. A list from a used
                // template is replaced, not extended.
                var list = new FieldList(field, record, texts.Length);
                for (var i = 0; i < texts.Length; i++) SetValue(itemType, texts[i].Trim(), list.Setter(i), attribute, owner, field.Name);
            }
            else SetValue(field.Type, attribute.Value, value => field.Set(record, value), attribute, owner, field.Name);
        }
        catch (FormatException fault)
        {
            Complain(attribute, owner, $"{record.GetType().Name}.{name}: {fault.Message}");
        }
    }

    /// <summary>An element with the name of a field is the record in it, or holds one element for each record of its list.</summary>
    private void ReadRecords(object record, XElement element, SceneObject owner)
    {
        if (FindField(record, element.Name.LocalName, element, owner) is not { } field) return;
        if (!(field.ItemType ?? field.Type).IsDefined(typeof(RecordAttribute), inherit: true))
        {
            Complain(element, owner, $"{record.GetType().Name}.{field.Name} should be an attribute");
            return;
        }
        if (field.ItemType is not { } itemType)
        {
            field.Set(record, ReadRecord(field.Type, element, owner));
            return;
        }

        var items = element.Elements().ToList();
        var list = new FieldList(field, record, items.Count);
        // Each child is one record, whatever its element is called; the type comes from the field.
        for (var i = 0; i < items.Count; i++) list.Setter(i)(ReadRecord(itemType, items[i], owner));
    }

    private object ReadRecord(Type type, XElement element, SceneObject owner)
    {
        var record = Activator.CreateInstance(type)!;
        FillRecord(record, element, owner);
        return record;
    }

    /// <summary>
    /// A reference is handed over together with its setter, which puts the target into the right
    /// field or list entry later. Other values are set at once, and a FormatException from Parse
    /// goes up to SetField.
    /// </summary>
    private void SetValue(Type type, string text, Action<object?> set, XObject at, SceneObject owner, string field)
    {
        if (ReferenceResolver.Takes(type)) references.Add(type, text, set, owner, at, field);
        else set(FieldValue.Parse(type, text));
    }

    private DataField? FindField(object record, string name, XObject at, SceneObject owner)
    {
        var fields = FieldMap.Of(record.GetType());
        if (fields.Find(name) is { } field) return field;
        Complain(at, owner, $"{record.GetType().Name} has no field {name}" + Nearest.Hint(name, fields.Fields.Select(known => known.Name)));
        return null;
    }

    /// <summary>
    /// Walks up from the owner and puts each name in front: "Label", then "Panel/Label", then
    /// "BagDialog/Panel/Label". The path stays empty for a root element that could not be made, as
    /// it has no owner.
    /// </summary>
    private void Complain(XObject at, SceneObject? owner, string what)
    {
        var path = "";
        for (var above = owner; above is not null; above = above.Parent) path = path == "" ? above.Name : above.Name + "/" + path;
        Log.Error($"{file}, line {((IXmlLineInfo)at).LineNumber}, {path}: {what}");
    }
}
