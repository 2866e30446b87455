namespace KeepTheLamp;

/// <summary>Plays the scene in the tutorial's house: a man leaves by the back door as the hero arrives.</summary>
public sealed class TutorialRoomGuidManger : Component
{
    private const float FilmSeconds = 6;
    private const float CameraSeconds = 2;
    private const float CloseUp = 3.2f;

    public Transform npc;
    public SceneObject[] beforeObjects = [];
    public SceneObject[] afterObjects = [];

    /// <summary>The place at which the last talk begins.</summary>
    public SceneObject lastTalk;

    protected override void OnStart() => StartRoutine(RunLogic());

    private IEnumerator<Wait> RunLogic()
    {
        var (camera, follow, hero) = (Camera.Main!, CameraFollow.Main!, PlayerObjectHolder.self!.Transform);
        var (usualSize, usualAim) = (camera.size, follow.aim);
        SwitchItem(isOver: false);
        (camera.size, follow.aim) = (CloseUp, new Vector2(-0.08f, 0.22f));
        follow.BeginAt(npc);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_DISABLE_TOUCH);
        yield return Wait.Seconds(FilmSeconds);

        follow.Remove(npc, CameraSeconds);
        follow.Add(hero, CameraSeconds);
        this.TweenValue(() => camera.size, size => camera.size = size, usualSize, CameraSeconds).Ease(Ease.InOutSine);
        this.TweenValue(() => follow.aim, aim => follow.aim = aim, usualAim, CameraSeconds).Ease(Ease.InOutSine);
        yield return Wait.Seconds(CameraSeconds);

        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_MOVIE_COVER_HIDE);
        yield return Wait.Seconds(1);

        SwitchItem(isOver: true);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GUI_ENABLE_TOUCH);
        yield return Wait.Seconds(1);

        QBDialogManger.Instance.Open<NewUserGuideDialog>();
        yield return Wait.Until(() => hero == null || hero.Position.X > lastTalk.Transform.Position.X);

        lastTalk.SetActive(hero != null);
    }

    private void SwitchItem(bool isOver)
    {
        foreach (var before in beforeObjects) before.SetActive(!isOver);
        foreach (var after in afterObjects) after.SetActive(isOver);
    }
}
