namespace KeepTheLamp;

/// <summary>
/// Says where a material, food or thrown thing of the survival game comes from: the workshop that makes it, and the buildings that name it
/// on their cards.
/// </summary>
public static class ItemOrigin
{
    public static string Of(MetaItem? item)
    {
        if (item == null || !MetaItemConfig.instance.IsItemCanOverlay(item)) return "";

        // The card of the airport names the reward for lighting the city.
        var buildings = MetaSceneGenerate.instance.buildingList
            .Where(building => building.dropItemList.Contains(item.ID) && building.ID != BigMapLogicManger.FINAL_BOSS_BUILDING_META_ID)
            .Select(building => building.ID);
        var texts = QuillBoxFacade.I18N;
        var places = (item.workShopType == "" ? buildings : buildings.Prepend(item.workShopType)).Select(texts.NameOf).ToList();
        return places.Count == 0 ? "" : string.Format(texts.GetText("ItemOrigin"), string.Join(" / ", places));
    }
}
