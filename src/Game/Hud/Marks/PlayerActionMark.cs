namespace KeepTheLamp;

/// <summary>The mark over the enemy or thing that the hero is sent to, or on the tapped place of the floor.</summary>
public sealed class PlayerActionMark : Component
{
    private const float FloorMarkSeconds = 1;

    public SceneObject enemyMark;
    public SceneObject itemMark;

    private Transform? enemyMarkPlace;
    private double itemShownUntil;

    protected override void OnStart()
    {
        CleanTarget();
        var news = QuillBoxFacade.NOTIFY;
        Listen(news.On<SceneObject>(NotifyConfig.PLAYER_ENTER_SEARCH_COMMAND), OnEnterSearchCommand);
        Listen(news.On<SceneObject>(NotifyConfig.PLAYER_ENTER_ATTACK_COMMAND), OnEnterAttackCommand);
        Listen(news.On<Vector2>(NotifyConfig.GAME_TAP_ON_FLOOR), OnReceiveClickAtFloor);
        Listen(news.On(nameof(BDConfig.EVENT.SEARCH_COMMAND_QUIT)), CleanTarget);
        Listen(news.On(nameof(BDConfig.EVENT.PLAY_ATTACK_COMMAND_QUIT)), CleanTarget);
    }

    protected override void OnLateFrame()
    {
        if (Time.Now >= itemShownUntil) itemMark.SetActive(false);
        enemyMark.SetActive(enemyMarkPlace != null);
        if (enemyMarkPlace != null) enemyMark.Transform.Position = enemyMarkPlace.Position;
    }

    private void OnEnterSearchCommand(SceneObject searchTarget) =>
        ShowItemMark((searchTarget.Find("IconMark") ?? searchTarget).Transform.Position, seconds: float.PositiveInfinity);

    private void OnReceiveClickAtFloor(Vector2 place) => ShowItemMark(place, FloorMarkSeconds);

    private void OnEnterAttackCommand(SceneObject? attackTarget)
    {
        if (attackTarget == null) return;
        CleanTarget();
        enemyMarkPlace = attackTarget.Find("actionMarkPH")?.Transform;
    }

    private void ShowItemMark(Vector2 place, float seconds)
    {
        enemyMarkPlace = null;
        itemShownUntil = Time.Now + seconds;
        itemMark.Transform.Position = place;
        itemMark.SetActive(true);
        itemMark.GetComponent<Animator>()!.Play("restar");
    }

    private void CleanTarget() => (enemyMarkPlace, itemShownUntil) = (null, 0);
}
