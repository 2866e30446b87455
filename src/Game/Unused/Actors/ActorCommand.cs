namespace KeepTheLamp;

/// <summary>A command for a <see cref="PlayerFacade"/>, such as to walk, attack or throw.</summary>
public sealed class ActorCommand
{
    public enum TYPE { NONE, IDEL, PLAY_BEATEN_EFFECT, THROW_ITEM, USE_ITEM, CHANGE_WEAPON, MOVE_ATTACK, MOVE_EXPLORE, MOVE }

    public TYPE type;

    /// <summary>The enemy to attack, or the thing to search.</summary>
    public SceneObject? aimTarget;

    /// <summary>The place to walk to.</summary>
    public Vector2 aimPosV2;

    /// <summary>The template of the item to throw.</summary>
    public ObjectTemplate? itemPrefab;

    /// <inheritdoc cref="IInteractiveable.InteractiveRange"/>
    public float localRangeVariable;

    /// <inheritdoc cref="IInteractiveable.IsPlayUseInteractiveItemAnimation"/>
    public bool isPlayUseInteractiveItemAnimation;
}
