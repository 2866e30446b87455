namespace KeepTheLamp;

/// <summary>A record of the saved game.</summary>
public interface IJsonSerializable
{
    /// <summary>Names every saved field with its key. The same lines write the record and read it back.</summary>
    void Fields(JsonFields json);
}
