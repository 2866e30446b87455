using static KeepTheLamp.PlayerCommandArgBD;

namespace KeepTheLamp;

/// <summary>Makes the hero eat, throw or reload, and then go on with what he was doing.</summary>
public sealed class PlayerBrainHandleEatOrThrowItem(PlayerBrainBD brain) : PlayerBrainHandler(brain)
{
    // The values of ItemInfo.action in the story mode
    private const int Eats = 1, Reloads = 2;

    public override void Initialize()
    {
        Listen(Notify.On<int>(NotifyConfig.GAME_TAP_UI_ITEM_ICON), OnTapUIItemIcon);
        Listen(DelegateMgr.Instance.userItem, UseItem);
    }

    private void OnTapUIItemIcon(int slot)
    {
        var item = Current.Player.useableItemList[slot];
        switch (item?.meta?.type)
        {
            case MetaItem.ITEM_TYPE.THROWABLE:
                Throw($"{GlobalConfig.ITEM_PREFAB_FOLDER_PATH}/{item.metaID}", new() { throwOrEatItemVo = item });
                break;
            case MetaItem.ITEM_TYPE.FOOD:
                Push(COMMAND_TYPE.USE_ITEM, new() { throwOrEatItemVo = item });
                break;
        }
    }

    private void UseItem(int id)
    {
        switch (BagMgr.Instance.GetItemInfoById(id)?.config)
        {
            case { temType: ItemType.Fight } row:
                Throw(row.itemPrefab, new() { itemId = id });
                DelegateMgr.Instance.userItemSuccess.Send(id);
                break;
            case { temType: ItemType.Food } row:
                EatItemNew(row);
                SoundManger.instance.PlayFXbyUseItemID(id.ToString());
                break;
        }
    }

    private void EatItemNew(ItemInfo row)
    {
        var command = new PlayerCommandArgBD { itemId = row.ID };
        if (row.action == Reloads) SoundManger.instance.PlayFX(SoundManger.FX.UpLoad);

        if (row.action is Eats or Reloads) Push(row.action == Eats ? COMMAND_TYPE.USE_ITEM : COMMAND_TYPE.RELOAD, command);
        else EatItemActionBD.Use(command);
    }

    private void Throw(string path, PlayerCommandArgBD command)
    {
        command.ThrowOrEatItemPrefab = QuillBoxFacade.RES?.GetRes<ObjectTemplate>(path, logError: true);
        if (command.ThrowOrEatItemPrefab != null) Push(COMMAND_TYPE.THROW_ITEM, command);
    }

    private void Push(COMMAND_TYPE type, PlayerCommandArgBD command)
    {
        command.commandType = type;
        Brain.PushNewCommand(command, resumesLater: true);
    }
}
