namespace KeepTheLamp;

/// <summary>The exit of a building, which leads back to the map. In the story mode, reaching it can win the fight.</summary>
public sealed class SceneExitSign : Component, IInteractiveable
{
    public float interactiveRange = 1;
    public bool isPlayUseInteractiveItemAnimation;

    /// <summary>The arrow, which points to the left unless it is flipped.</summary>
    public Sprite arrow;

    /// <summary>Past the sign the hero is outside already, and needn't go back for it through those who follow him.</summary>
    public float InteractiveRange =>
        Tools.Instance.GetPlayer() is { } hero && IsBehind(hero.Position) ? float.PositiveInfinity : interactiveRange;

    public bool IsPlayUseInteractiveItemAnimation => isPlayUseInteractiveItemAnimation;

    /// <summary>Whether someone at this place has run past the sign. At home that is only the way to the garden.</summary>
    public bool IsBehind(Vector2 place) =>
        !Current.Map.IsInSafeHouse && place.X > Transform.Position.X == arrow.flipX
        && Math.Abs(place.Y - Transform.Position.Y) < GlobalConfig.SCENE_ROOM_HEIGHT / 2;

    public void Interactive(SceneObject user)
    {
        SoundManger.instance.PlayFX(SoundManger.FX.GUI_Click);
        if (GlobalConfig.IsStoryMode)
        {
            CombatMgr.Instance.CombatFinish(isWin: true, canRevive: true);
            return;
        }
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_SCENE_QUIT);
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_MAP);
    }
}
