namespace KeepTheLamp;

/// <summary>What a store needs to know to show its bill. The price is in hundredths, such as cents.</summary>
public sealed class PayData
{
    public string productName = "";
    public string productID = "";
    public int payFee;
    public string orderID = "";
    public string serverID = "";
    public string serverName = "";
    public string UID = "";
    public string appleID = "";
}
