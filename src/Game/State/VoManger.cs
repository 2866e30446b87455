namespace KeepTheLamp;

/// <summary>Everything that the survival game knows about a player.</summary>
public sealed partial class VoManger : Singleton<VoManger>, IJsonSerializable
{
    public GameVo gameVo;
    public MapVo mapVo;
    public AppVo appVo;
    public PlayerVo playerVo;
    public AdVo adVo;
    public GiftPackVo giftPackVo;
    public RoundVo roundVo;
    public IronManVo ironManVo;

    /// <summary>Whether the title can continue a lost run from the copy of the last defence night.</summary>
    public bool UseBackUpSuccess;

    /// <summary>Values that aren't saved.</summary>
    public BlackBoardVo blackBoard = new();

    public bool isAlreadyLogin;

    public static VoManger instance => Instance;

    public VoManger()
    {
        keeper = new SaveKeeper(this);
        Empty();
    }

    public void Fields(JsonFields json)
    {
        json.Record("c", appVo);
        RunFields(json);
        json.Record("ad", adVo);
        json.Record("f", roundVo);
        json.Record("g", ironManVo);
    }

    /// <summary>What is taken from the copy of the last defence night. The chain of airdrops belongs to the account and stays.</summary>
    internal void CopiedFields(JsonFields json)
    {
        RunFields(json);
        json.Record("ad", adVo.RunFields);
    }

    internal void Empty()
    {
        adVo = new AdVo();
        appVo = new AppVo();
        roundVo = new RoundVo();
        ironManVo = new IronManVo();
        EmptyRun();
    }

    internal void EmptyRun()
    {
        gameVo = new GameVo();
        mapVo = new MapVo();
        playerVo = new PlayerVo();
        adVo.ResetData();
        giftPackVo = new GiftPackVo { onlineDay = giftPackVo?.onlineDay ?? 0 };
    }

    private void RunFields(JsonFields json)
    {
        json.Record("a", gameVo);
        json.Record("b", mapVo);
        if (json.IsReading && !mapVo.CheckDataValid()) gameVo.isValidData = gameVo.mayGetUp = false;
        json.Record("d", playerVo);
        json.Record("e", giftPackVo);
    }
}
