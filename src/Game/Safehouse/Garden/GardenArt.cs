/*
 * Picks the picture that matches the state of a garden bed, testing for broken, then empty, then
 * ripe, then the stage of growth.
 */
namespace KeepTheLamp;

/// <summary>The pictures of a garden bed, for the yard and the dialogs.</summary>
public static class GardenArt
{
    private const string Folder = "Img/Garden/WorkToolPlants_";

    private static readonly string[] growing = [Folder + "Sown", Folder + "2", Folder + "Leafy"];

    public static Picture? Broken => ItemArt.At(Folder + "0");

    public static Picture? Empty => ItemArt.At(Folder + "1");

    public static Picture? Ripe(MetaItem crop) => ItemArt.At(Folder + crop.ID);

    public static Picture? Of(GardenVo plot)
    {
        if (!plot.isAlreadyFixed) return Broken;
        if (!plot.isDuringUse || plot.Crop is not { } crop) return Empty;
        // Growth 0.5 gives (int)1.5, the second of three stages. The Min keeps a growth of 1 from
        // reading past the last one.
        return plot.IsAlreadyFinish() ? Ripe(crop) : ItemArt.At(growing[Math.Min((int)(plot.Growth * growing.Length), growing.Length - 1)]);
    }
}
