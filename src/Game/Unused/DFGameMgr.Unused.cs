namespace KeepTheLamp;

// The game goes through the supplies as a list, and leaves out the bodies that are searched.
public sealed partial class DFGameMgr
{
    public int GetPickUpItemLength() => pickUpList.Length;

    public DFPickUpItemData? GetDFPickUpItemByIndex(int index) => pickUpList.ElementAtOrDefault(index);

    public void RemoveChest(SceneZombieDiedChest chest) => allChestList.Remove(chest);
}
