namespace KeepTheLamp;

/// <summary>A component below the root of a scene that has to know how large the building is, such as its roof.</summary>
public interface IFitsBuilding
{
    /// <summary>Called before there are any rooms, and again when the safe house has got larger.</summary>
    void FitTo(BuildingVo building);
}
