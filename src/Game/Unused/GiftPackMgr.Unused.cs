namespace KeepTheLamp;

// The login asks the server directly.
public sealed partial class GiftPackMgr
{
    public void RequestTriggerInfo() => ServerDataMgr.Instance.OnRpgGiftTriggerInfoRequest();
}
