namespace KeepTheLamp;

/// <summary>The man in the tutorial's house, who lights the lamp and leaves by the back door.</summary>
public sealed class TutorialFigure : Component
{
    private const float Pace = 1.3f;
    private const float ArmsLength = 0.45f;

    public SceneObject lampLight;
    public SceneObject ladderAtWall;
    public SceneObject ladderOnShoulder;

    private Animator animator;

    protected override void OnStart()
    {
        animator = GetComponent<Animator>()!;
        StartRoutine(Act());
    }

    private IEnumerator<Wait> Act()
    {
        yield return Wait.Seconds(1.7f);
        lampLight.SetActive(true);
        SoundManger.instance.PlayFX(SoundManger.FX.LightSwitch);
        animator.Play("Admire");
        yield return Wait.Seconds(1.1f);

        yield return WalkTo(ladderAtWall.Transform.Position.X - ArmsLength);
        animator.Play("Lift");
        yield return Wait.Seconds(0.4f);
        ladderAtWall.SetActive(false);
        ladderOnShoulder.SetActive(true);
        SoundManger.instance.PlayFX(SoundManger.FX.Pick);
        animator.SetBool("hasLadder", true);
        yield return Wait.Seconds(0.4f);

        var backDoor = SceneObject.FindAll<SceneDoorStuff>().MaxBy(door => door.Transform.Position.X)!;
        yield return WalkTo(backDoor.Transform.Position.X - 1.3f);
        if (!backDoor.IsOpen) backDoor.Interactive(SceneObject);
        yield return WalkTo(backDoor.Transform.Position.X + GlobalConfig.SCENE_ROOM_WIDTH);
    }

    private Wait WalkTo(float x)
    {
        var seconds = (x - Transform.Position.X) / Pace;
        Transform.LocalScale = Vector2.One;
        animator.Play("Walk", animator.StateName == "Walk" ? animator.Progress : 0);
        Transform.KillTweens();
        Transform.TweenX(x, seconds).Ease(Ease.Linear);
        return Wait.Seconds(seconds);
    }
}
