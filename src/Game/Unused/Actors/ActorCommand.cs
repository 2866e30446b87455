namespace KeepTheLamp;

/// <summary>What a <see cref="PlayerFacade"/> is to do.</summary>
public sealed class ActorCommand
{
    public enum TYPE { NONE, IDEL, PLAY_BEATEN_EFFECT, THROW_ITEM, USE_ITEM, CHANGE_WEAPON, MOVE_ATTACK, MOVE_EXPLORE, MOVE }

    public TYPE type;

    /// <summary>Whom he attacks, or what he searches.</summary>
    public SceneObject? aimTarget;

    /// <summary>Where he walks to.</summary>
    public Vector2 aimPosV2;

    /// <summary>What he throws.</summary>
    public ObjectTemplate? itemPrefab;

    /// <inheritdoc cref="IInteractiveable.InteractiveRange"/>
    public float localRangeVariable;

    /// <inheritdoc cref="IInteractiveable.IsPlayUseInteractiveItemAnimation"/>
    public bool isPlayUseInteractiveItemAnimation;
}
