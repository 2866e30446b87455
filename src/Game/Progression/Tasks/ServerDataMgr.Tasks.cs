using Pb;

namespace KeepTheLamp;

// What the game asks its server about tasks.
public sealed partial class ServerDataMgr
{
    public void OnRpgTaskListRequest() => Ask(
        GameConst.RpgTaskListRequest, new RpgTaskListRequest(),
        RpgTaskListResponse.Parser, TaskMgr.Instance.UpdateTask, showLoading: false);

    /// <summary>
    /// Takes the reward of a task. If the server refuses, the list was out of date, and the new one is shown without a message.
    /// </summary>
    public void OnRpgGetTaskGiftRequest(int taskId, TaskClass taskClass) => Ask(
        GameConst.RpgGetTaskGiftRequest,
        new RpgGetTaskGiftRequest { Id = taskId, TaskClass = (int)taskClass }, RpgGetTaskGiftResponse.Parser,
        OnRpgGetTaskGiftResponse, refused: _ => OnRpgTaskListRequest(), tellsRefusal: false, unanswered: FindOutWhatWasPaid);

    /// <summary>Reports progress in a task. Only a remote server needs this; the one on this machine counts by itself.</summary>
    public void OnRpgUpdateTaskRequest(TaskType taskType, int value) => Ask(
        GameConst.RpgUpdateTaskRequest, new RpgUpdateTaskRequest { TaskType = (int)taskType, Val = value },
        RpgUpdateTaskResponse.Parser, answer =>
        {
            TaskMgr.Instance.UpdateTask(answer);
            DelegateMgr.Instance.taskRefresh.Send();
        }, showLoading: false);

    private void FindOutWhatWasPaid() => Ask(GameConst.BagRequest, new BagRequest(), BagResponse.Parser, bag =>
    {
        BagMgr.Instance.InitData(bag);
        OnRpgTaskListRequest();
    }, ifLost: IfLost.AskPlayer);

    private void OnRpgGetTaskGiftResponse(RpgGetTaskGiftResponse answer)
    {
        OnRpgTaskListRequest();
        PutIntoBag(answer.ItemList, answer.WeaponList, answer.EquipList);
        UIMgr.Instance.Open<GainItemsUI>().SetItemList(null, BagCombineItem.ListOf(answer.ItemList, answer.WeaponList, answer.EquipList));
    }
}
