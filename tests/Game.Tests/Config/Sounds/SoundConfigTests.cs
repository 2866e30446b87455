/*
 * Checks that a clip's volume is its table percentage as a fraction, 40 giving 0.4, and that a
 * clip without a row gets 1.
 */
namespace KeepTheLamp.Tests.Config.Sounds;

public sealed class SoundConfigTests
{
    [TestCase("Loud", ExpectedResult = 0.4f)]
    [TestCase("Plain", ExpectedResult = 1f, TestName = "A clip without a row is as loud as it was recorded")]
    public float Volume(string clip)
    {
        var config = new SoundConfig();
        // Two rows with the same empty name must load without a clash.
        config.Initialize("""{"volume": [{"name": "Loud", "volume": 40}, {"name": "", "volume": 1}, {"name": "", "volume": 2}]}""");
        return config.GetSoundVolume(clip);
    }
}
