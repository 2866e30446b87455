namespace KeepTheLamp;

/// <summary>What comes with a room and keeps a record of its own kind.</summary>
public abstract class ScenePassiveStuff<TRecord> : ScenePassiveCreateStuffBasic where TRecord : BuildingStuffVoBasic, new()
{
    protected TRecord Vo => (TRecord)mVo;

    protected override BuildingStuffVoBasic CreateNewVo() => new TRecord();

    protected override bool CanRead(BuildingStuffVoBasic record) => record is TRecord;
}
