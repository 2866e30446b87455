namespace KeepTheLamp;

/// <summary>The saved record of one thing in a building, from which it is made again at the next visit.</summary>
public class BuildingStuffVoBasic : IJsonSerializable
{
    public Vector3 posV3;
    public Vector3 localScaleV3;

    /// <summary>The name of its object template.</summary>
    public string prefabID = "";

    public string UID = "";

    public void TakePlaceOf(Transform thing) => (posV3, localScaleV3) = (new Vector3(thing.Position, 0), new Vector3(thing.LocalScale, 1));

    public void PutInPlace(Transform thing) => (thing.Position, thing.LocalScale) = (posV3.AsVector2(), localScaleV3.AsVector2());

    public void Fields(JsonFields json)
    {
        OwnFields(json);
        json.Field("basic_a", ref posV3);
        json.Field("basic_b", ref localScaleV3, missing: Vector3.One);
        json.Field("basic_c", ref prefabID);
        json.Field("basic_d", ref UID);

        var kind = GetVoClassName();
        json.Field("class", ref kind);
    }

    /// <summary>The letter for this kind of record in the saved game.</summary>
    public virtual string GetVoClassName() => BuildingStuffVoFactory.CLASS_BASIC;

    /// <summary>Reads or writes the additional fields of this kind of record. They come first in the file.</summary>
    protected virtual void OwnFields(JsonFields json) { }
}
