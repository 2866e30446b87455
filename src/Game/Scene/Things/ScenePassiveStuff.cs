namespace KeepTheLamp;

/// <summary>The same with a record of a certain class.</summary>
public abstract class ScenePassiveStuff<TRecord> : ScenePassiveCreateStuffBasic where TRecord : BuildingStuffVoBasic, new()
{
    protected TRecord Vo => (TRecord)ownRecord;

    protected override BuildingStuffVoBasic CreateNewVo() => new TRecord();

    protected override bool CanRead(BuildingStuffVoBasic record) => record is TRecord;
}
