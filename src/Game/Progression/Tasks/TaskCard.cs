namespace KeepTheLamp;

/// <summary>The contents of a row for daily and branch tasks: the goal, the progress and the reward.</summary>
public sealed class TaskCard : Component
{
    private const float PaidAlpha = 0.5f;

    public CanvasGroup face;
    public Text content;
    public Image progressBar;
    public RewardRow rewards;
    public Button btnTake;
    public Shortcut takeKey;
    public SceneObject keyCap;
    public SceneObject glow;
    public SceneObject tx_taken;

    /// <summary>Shown instead of <see cref="btnTake"/> while the task isn't done.</summary>
    public SceneObject underWay;

    private int id;
    private TaskClass taskClass;

    public void OnClickTake() => ServerDataMgr.Instance.OnRpgGetTaskGiftRequest(id, taskClass);

    /// <param name="hasKey">Whether the main key takes the reward of this row.</param>
    public void Show(TaskDailyItemPb task, TaskClass ofClass, string text, int goal, IEnumerable<BagCombineItem> pay, bool hasKey)
    {
        id = task.id;
        taskClass = ofClass;
        content.text = text;
        progressBar.fillAmount = Math.Min(1, (float)task.step / Math.Max(1, goal));
        takeKey.enabled = hasKey;
        keyCap.SetActive(hasKey);

        var cells = new RewardList();
        cells.AddItems(null, pay);
        rewards.Show(cells);
        SetTaskState(task.ntype);
    }

    private void SetTaskState(TaskState state)
    {
        underWay.SetActive(state == TaskState.UnderWay);
        btnTake.SceneObject.SetActive(state == TaskState.Done);
        glow.SetActive(state == TaskState.Done);
        tx_taken.SetActive(state == TaskState.Paid);
        face.alpha = state == TaskState.Paid ? PaidAlpha : 1;
    }
}
