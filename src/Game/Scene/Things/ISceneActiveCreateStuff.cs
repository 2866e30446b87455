namespace KeepTheLamp;

/// <summary>Something that is made anew from its record when the player comes back to a building.</summary>
public interface ISceneActiveCreateStuff
{
    void ReCreateByVo(BuildingStuffVoBasic record);
}
