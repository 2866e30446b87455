namespace KeepTheLamp.Engine;

/// <summary>How a material sounds when it is struck: its tones as multiples of the lowest, and how loud each is.</summary>
/// <param name="Damping">How much sooner high tones fade: with 0 all last equally long, with 1 a tone twice as high lasts half as
/// long.</param>
internal sealed record SoundBody(float Damping, float[] Ratios, float[] Sizes)
{
    private static readonly Dictionary<string, SoundBody> all = new()
    {
        ["wood"] = new(0.8f, [1f, 2.57f, 3.9f, 4.95f, 7.2f, 9.6f], [1f, 0.6f, 0.35f, 0.4f, 0.2f, 0.1f]),
        ["box"] = new(0.5f, [1f, 1.42f, 1.93f, 2.61f, 3.3f, 4.7f, 6.1f], [1f, 0.8f, 0.7f, 0.4f, 0.3f, 0.2f, 0.1f]),
        ["metal"] = new(0.35f, [1f, 2.756f, 4.1f, 5.404f, 7.3f, 8.933f, 11.34f, 13.2f], [1f, 0.8f, 0.5f, 0.7f, 0.4f, 0.4f, 0.3f, 0.2f]),
        ["plate"] = new(0.2f, [1f, 1.47f, 2.09f, 2.56f, 3.39f, 4.11f, 5.37f, 6.84f], [0.7f, 1f, 0.8f, 0.9f, 0.7f, 0.6f, 0.5f, 0.4f]),
        ["glass"] = new(0.4f, [1f, 2.32f, 4.25f, 6.63f, 9.38f], [1f, 0.7f, 0.5f, 0.3f, 0.2f]),
        ["bell"] = new(0.6f, [0.5f, 1f, 1.183f, 1.506f, 2f, 2.514f, 2.662f, 4.166f], [0.5f, 1f, 0.7f, 0.4f, 0.8f, 0.4f, 0.3f, 0.3f]),
        ["skin"] = new(0.7f, [1f, 1.593f, 2.135f, 2.295f, 2.653f, 2.917f, 3.6f], [1f, 0.7f, 0.5f, 0.4f, 0.3f, 0.3f, 0.2f]),
        ["bone"] = new(0.9f, [1f, 1.84f, 3.17f, 4.4f, 6.9f], [1f, 0.9f, 0.6f, 0.4f, 0.3f]),
        ["string"] = new(
            0.75f, [1f, 2.001f, 3.003f, 4.008f, 5.015f, 6.026f, 7.041f, 8.06f], [1f, 0.8f, 0.55f, 0.4f, 0.3f, 0.22f, 0.12f, 0.1f]),
        ["bar"] = new(0.9f, [1f, 3.99f, 9.2f, 10.1f], [1f, 0.35f, 0.12f, 0.06f]),
    };

    /// <exception cref="FormatException"/>
    public static SoundBody Named(string name) =>
        all.GetValueOrDefault(name) ?? throw new FormatException($"there is no body \"{name}\"");
}
