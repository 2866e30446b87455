namespace KeepTheLamp;

/// <summary>A component below the root of a scene that has to know how large the building is, such as its roof.</summary>
public interface IFitsBuilding
{
    /// <summary>Before there are any rooms, and again whenever the house has grown.</summary>
    void FitTo(BuildingVo building);
}
