using Pb;

namespace KeepTheLamp;

public sealed partial class ServerDataMgr
{
    public void OnRpgTaskListRequest() => Ask(
        GameConst.RpgTaskListRequest, new RpgTaskListRequest(),
        RpgTaskListResponse.Parser, TaskMgr.Instance.UpdateTask, showLoading: false);

    /// <summary>A refusal means that the list was out of date, and the new one is all that the player needs to see.</summary>
    public void OnRpgGetTaskGiftRequest(int taskId, TaskClass taskClass) => Ask(
        GameConst.RpgGetTaskGiftRequest,
        new RpgGetTaskGiftRequest { Id = taskId, TaskClass = (int)taskClass }, RpgGetTaskGiftResponse.Parser,
        OnRpgGetTaskGiftResponse, refused: _ => OnRpgTaskListRequest(), tellsRefusal: false, unanswered: FindOutWhatWasPaid);

    /// <summary>For a server that wants to be told of progress. The one on this machine counts by itself.</summary>
    public void OnRpgUpdateTaskRequest(TaskType taskType, int val) => Ask(
        GameConst.RpgUpdateTaskRequest, new RpgUpdateTaskRequest { TaskType = (int)taskType, Val = val },
        RpgUpdateTaskResponse.Parser, answer =>
        {
            TaskMgr.Instance.UpdateTask(answer);
            DelegateMgr.Instance.taskRefresh.Send();
        }, showLoading: false);

    private void FindOutWhatWasPaid() => Ask(GameConst.BagRequest, new BagRequest(), BagResponse.Parser, bag =>
    {
        BagMgr.Instance.InitData(bag);
        OnRpgTaskListRequest();
    }, useRetry: true);

    private void OnRpgGetTaskGiftResponse(RpgGetTaskGiftResponse answer)
    {
        OnRpgTaskListRequest();
        PutIntoBag(answer.ItemList, answer.WeaponList, answer.EquipList);
        UIMgr.Instance.Open<GainItemsUI>().SetItemList(null, BagCombineItem.ListOf(answer.ItemList, answer.WeaponList, answer.EquipList));
    }
}
