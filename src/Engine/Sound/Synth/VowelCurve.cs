/*
 * Turns a text of timed vowel names into pitches and sizes of four resonances that glide from one
 * vowel to the next. Parse looks each name up in the table while SoundCurve reads the text, and
 * keeps the results in an array beside the curve. At asks the curve for a place in time, and
 * blends the two neighbouring entries of that array.
 */
using System.Runtime.Intrinsics;

namespace KeepTheLamp.Engine;

/// <summary>Which vowels a voice says over time, written "o,.2:a,.6:u".</summary>
internal sealed class VowelCurve
{
    // The four resonances of a grown man's throat in Hz, and how strong each is.
    private static readonly Dictionary<char, (Vector128<float> Pitches, Vector128<float> Sizes)> vowels = new()
    {
        ['a'] = (Vector128.Create(730f, 1090f, 2440f, 3400f), Vector128.Create(1f, 0.5f, 0.12f, 0.08f)),
        ['e'] = (Vector128.Create(530f, 1840f, 2480f, 3500f), Vector128.Create(1f, 0.32f, 0.2f, 0.1f)),
        ['i'] = (Vector128.Create(280f, 2250f, 3010f, 3700f), Vector128.Create(1f, 0.16f, 0.14f, 0.08f)),
        ['o'] = (Vector128.Create(500f, 840f, 2410f, 3300f), Vector128.Create(1f, 0.4f, 0.05f, 0.04f)),
        ['u'] = (Vector128.Create(310f, 800f, 2240f, 3200f), Vector128.Create(1f, 0.2f, 0.03f, 0.02f)),
        ['r'] = (Vector128.Create(460f, 1270f, 1650f, 3300f), Vector128.Create(1f, 0.5f, 0.35f, 0.05f)),
        ['m'] = (Vector128.Create(260f, 1050f, 2200f, 3000f), Vector128.Create(1f, 0.06f, 0.03f, 0.01f)),
        ['s'] = (Vector128.Create(1400f, 3100f, 4900f, 6800f), Vector128.Create(0.1f, 0.4f, 1f, 0.8f)),
    };

    private readonly SoundCurve places;
    /// <summary>
    /// One entry for each name, in the order in which the curve handed them over; At relies on
    /// this, as it uses the curve's index here.
    /// </summary>
    private readonly (Vector128<float> Pitches, Vector128<float> Sizes)[] mouths;

    private VowelCurve(SoundCurve places, (Vector128<float>, Vector128<float>)[] mouths)
    {
        this.places = places;
        this.mouths = mouths;
    }

    /// <exception cref="FormatException"/>
    public static VowelCurve Parse(string text)
    {
        var mouths = new List<(Vector128<float>, Vector128<float>)>();
        var places = SoundCurve.Parse(text, name =>
        {
            // A name must be exactly one letter from the table, so "ah" or "x" ends the parsing
            // with an exception.
            mouths.Add(name.Length == 1 && vowels.TryGetValue(name[0], out var mouth)
                ? mouth
                : throw new FormatException($"\"{name}\" is no vowel"));
            return mouths.Count;
        });
        return new VowelCurve(places, [.. mouths]);
    }

    public (Vector128<float> Pitches, Vector128<float> Sizes) At(float time)
    {
        var (index, share) = places.Find(time);
        var from = mouths[index];
        // Besides saving the blend, this keeps the last entry usable, since index + 1 would lie
        // past the end of the array.
        if (share == 0f) return from;

        var to = mouths[index + 1];
        // Halfway from "o" to "a" the lowest pitch is 500 + (730 - 500) * 0.5 = 615 Hz.
        return (from.Pitches + (to.Pitches - from.Pitches) * share, from.Sizes + (to.Sizes - from.Sizes) * share);
    }
}
