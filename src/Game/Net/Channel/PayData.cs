namespace KeepTheLamp;

/// <summary>What the store asks for to show its bill. The price is in hundredths.</summary>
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
