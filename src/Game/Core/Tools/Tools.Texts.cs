using System.Collections.Specialized;
using System.Globalization;

namespace KeepTheLamp;

// Reads and writes numbers in texts.
public sealed partial class Tools
{
    /// <summary>The number that all digits of a text make together, such as 12 for "a1b2".</summary>
    public int GetNumByString(string text) =>
        int.Parse(string.Concat(text.Where(char.IsAsciiDigit)), CultureInfo.InvariantCulture);

    /// <summary>A weight as the player sees it: cut after one decimal place, or after two if it would else be 0.</summary>
    public float GetWeightByScale(int weight)
    {
        var shown = weight / GameValueConfig.Instance.GetBagWeightTextScale();
        return shown < 0.1f ? MathF.Floor(shown * 100) / 100 : MathF.Floor(shown * 10) / 10;
    }

    /// <summary>The parameters after the "?" of an address. A name that comes twice has both values.</summary>
    public NameValueCollection GetQueryParams(string url)
    {
        var parameters = new NameValueCollection();
        var start = url.IndexOf('?');
        if (start <= 0) return parameters;

        foreach (var parameter in url[(start + 1)..].Split('&'))
        {
            var parts = parameter.Split('=');
            parameters.Add(parts[0], parts.Length > 1 ? parts[1] : "");
        }
        return parameters;
    }
}
