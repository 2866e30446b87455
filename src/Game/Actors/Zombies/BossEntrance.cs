namespace KeepTheLamp;

/// <summary>
/// The entrance of a boss in the story mode. When the hero first sees it, it stops for a moment and says something, and its music begins.
/// The player keeps the controls. A boss whose animator has a state "Enter" minds its own business until then, and plays that first.
/// </summary>
public sealed class BossEntrance : Component
{
    private const string Act = "Enter";
    private const float SecondsToRead = 4;

    /// <summary>How far the boss has to be from the sides of the picture, so that its words fit in. In units.</summary>
    private const float RoomForWords = 2.4f;

    /// <summary>The key of what the boss says.</summary>
    public string words = "";

    public SoundManger.FX sound = SoundManger.FX.BossWalkSound1;

    private ZombieObjectHolder boss;
    private BehaviorTree tree;
    private Animator animator;
    private bool hasEntered;

    /// <summary>Whether its act is still to come or under way.</summary>
    private bool isBusy;

    private bool IsHurt => boss.vo is { } record && record.blood < record.maxBlood;

    protected override void OnActive() => Listen(DelegateMgr.Instance.zombieDieNotify, TakeMusicAlong);

    protected override void OnStart()
    {
        (boss, tree, animator) = (GetComponent<ZombieObjectHolder>()!, GetComponent<BehaviorTree>()!, GetComponent<Animator>()!);
        isBusy = animator.HasState(Act);
        // Without its tree it neither walks nor fights.
        if (isBusy) tree.enabled = false;
    }

    protected override void OnFrame()
    {
        if (hasEntered || boss.IsDead() || Tools.Instance.GetPlayerObjectHolder() is not { } hero) return;
        if (IsSeenBy(hero) || (isBusy && IsHurt)) Enter(hero);
    }

    private void Enter(PlayerObjectHolder hero)
    {
        hasEntered = true;
        if (isBusy) PlayAct();
        else boss.BrainBD.PushNewCommand(ZombieCommandArgBD.COMMAND_TYPE.ALERT, hero.SceneObject);
        boss.followNode.Find("TipsBar")!.GetComponent<SpeechBubble>()!.Say(QuillBoxFacade.I18N.GetText(words), SecondsToRead);
        CameraFollow.Main?.Shake();
        SoundManger.instance.PlayFX(sound);
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.InGameBoss);
    }

    private void PlayAct()
    {
        animator.Play(Act);
        After(animator.ClipLength, () =>
        {
            isBusy = false;
            if (!boss.IsDead()) tree.enabled = true;
        });
    }

    private void TakeMusicAlong(ZombieObjectHolder fallen)
    {
        if (hasEntered && fallen.SceneObject == SceneObject) SoundManger.instance.SwitchBgMusic(SoundManger.BG.InGameNormal);
    }

    /// <summary>Whether both are on one floor with no closed door between them, and the boss is well inside the picture.</summary>
    private bool IsSeenBy(PlayerObjectHolder hero)
    {
        if (Camera.Main is not { } camera || !BDUtils.IsOverFloorAt(hero.Transform.Position, Transform.Position.Y)) return false;

        var way = Transform.Position.X - hero.Transform.Position.X;
        return MathF.Abs(Transform.Position.X - camera.Transform.Position.X) < camera.View.Size.X / 2 - RoomForWords
            && hero.FreeWay(new Vector2(MathF.Sign(way), 0), MathF.Abs(way)) >= MathF.Abs(way);
    }
}
