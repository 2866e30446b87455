using Pb;

namespace KeepTheLamp.LocalServer;

/// <summary>The gift codes, each of which can be used once. The game itself puts their gifts into its save.</summary>
internal sealed class GiftCodes : Topic
{
    /// <summary>Only gifts that don't need a bag, since a code can be entered when there is no run.</summary>
    private static readonly Dictionary<string, CDKeyResponse> gifts = new()
    {
        ["THURSDAY"] = new() { Coin = 100, Box = 1 },
        ["LADDER"] = new() { Diamond = 20, Box = 2 },
    };

    public HashSet<string> used = [];

    [Answers(GameConst.CDKeyRequest)]
    private CDKeyResponse Exchange(CDKeyRequest request)
    {
        var code = request.Cdkey.Trim().ToUpperInvariant();
        if (!gifts.TryGetValue(code, out var gift)) return new CDKeyResponse { Status = CDKeyDialog.NoSuchCode };

        return used.Add(code) ? gift.Clone() : new CDKeyResponse { Status = CDKeyDialog.UsedUp };
    }
}
