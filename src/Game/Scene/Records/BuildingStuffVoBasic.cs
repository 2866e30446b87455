namespace KeepTheLamp;

/// <summary>What a building remembers of one thing in it until the next visit.</summary>
public class BuildingStuffVoBasic : IJsonSerializable
{
    public Vector3 posV3;
    public Vector3 localScaleV3;

    /// <summary>The template it is made from.</summary>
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

    /// <summary>One letter by which the saved game knows the kind.</summary>
    public virtual string GetVoClassName() => BuildingStuffVoFactory.CLASS_BASIC;

    /// <summary>What this kind remembers besides. They come first in the file.</summary>
    protected virtual void OwnFields(JsonFields json) { }
}
