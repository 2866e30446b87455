using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Config.Channels;

public sealed class ChannelConfigTests
{
    [TestCase(10000, ExpectedResult = "ios")]
    [TestCase(23, ExpectedResult = "desktop", TestName = "A store that nobody listed is like any other")]
    public string Name(int channelId)
    {
        TestTables.Load();
        return ChannelConfig.Instance.GetChannelInfo(channelId).name;
    }
}
