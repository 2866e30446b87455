namespace KeepTheLamp;

/// <summary>
/// The entrance of a boss in the story mode. When the hero first sees it, it stops for a moment and says something, and its music begins.
/// The player keeps the controls.
/// </summary>
public sealed class BossEntrance : Component
{
    private const float SecondsToRead = 4;

    /// <summary>How far the boss has to be from the sides of the picture, so that its words fit in. In units.</summary>
    private const float RoomForWords = 2.4f;

    /// <summary>The key of what the boss says.</summary>
    public string words = "";

    public SoundManger.FX sound = SoundManger.FX.BossWalkSound1;

    private bool hasEntered;

    protected override void OnActive() => Listen(DelegateMgr.Instance.zombieDieNotify, TakeMusicAlong);

    protected override void OnFrame()
    {
        if (hasEntered || Tools.Instance.GetPlayerObjectHolder() is not { } hero || !IsSeenBy(hero)) return;

        hasEntered = true;
        var boss = GetComponent<ZombieObjectHolder>()!;
        boss.BrainBD.PushNewCommand(ZombieCommandArgBD.COMMAND_TYPE.ALERT, hero.SceneObject);
        boss.followNode.Find("TipsBar")!.GetComponent<SpeechBubble>()!.Say(QuillBoxFacade.I18N.GetText(words), SecondsToRead);
        CameraFollow.Main?.Shake();
        SoundManger.instance.PlayFX(sound);
        SoundManger.instance.SwitchBgMusic(SoundManger.BG.InGameBoss);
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
