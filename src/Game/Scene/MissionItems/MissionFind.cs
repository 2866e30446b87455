namespace KeepTheLamp;

/// <summary>What happens when the hero picks up a mission item of either kind.</summary>
internal static class MissionFind
{
    public const float Range = 1;

    public static void Show(Sprite icon, string metaID) =>
        icon.image = QuillBoxFacade.RES?.GetRes<Picture>($"{GlobalConfig.ICON_FOLDER_PATH}/{metaID}", logError: true);

    public static void PickUp(SceneObject item, string metaID)
    {
        item.Destroy();
        SoundManger.instance.PlayFX(SoundManger.FX.Pick);
        Current.Run.TryToAddHistory(metaID, TalkHistoryVo.TYPE_MISSION_ITEM);
        QBDialogManger.Instance.PopDialog(DialogConfig.MissionItemInfoDialog, metaID, true);
    }
}
