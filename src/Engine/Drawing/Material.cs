using System.Text;
using System.Xml;
using System.Xml.Linq;

namespace KeepTheLamp.Engine;

public enum Effect
{
    Plain,

    /// <summary>The amount says how much colour is gone.</summary>
    Grey,

    /// <summary>The amount says how much of the tint covers the picture's own colours, as in a flash of red.</summary>
    Flash,

    /// <summary>Only what is more opaque than the amount is shown.</summary>
    Threshold,

    /// <summary>Adds light to what lies below.</summary>
    Light,
}

/// <summary>
/// A special way to draw a picture, such as grey or as a flash. All users of a path share one material, so copy it before you change it.
/// </summary>
public sealed class Material : Asset
{
    public Effect Effect { get; set; }

    public float Amount { get; set; } = 1;

    public Material Copy() => (Material)MemberwiseClone();

    /// <summary><c>&lt;Material effect="Grey" amount="1"/&gt;</c></summary>
    internal static Material Read(string path, byte[] file)
    {
        try
        {
            var element = XElement.Parse(Encoding.UTF8.GetString(file));
            return new Material
            {
                Effect = (Effect)FieldValue.Parse(typeof(Effect), (string?)element.Attribute("effect") ?? ""),
                Amount = FieldValue.Number((string?)element.Attribute("amount") ?? "1"),
            };
        }
        catch (Exception fault) when (fault is XmlException or FormatException)
        {
            throw new FormatException($"{path}.material: {fault.Message}", fault);
        }
    }
}
