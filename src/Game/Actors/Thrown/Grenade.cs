namespace KeepTheLamp;

/// <summary>Goes off when its fuse has burnt down, and hurts only the dead.</summary>
public sealed class Grenade : Component, IThrowableObject
{
    private const float HIT_RANGE = 1.5f;
    private const int MostVictims = 100;

    public int attackValue;

    /// <summary>The fuse, in seconds.</summary>
    public float countDown;

    /// <summary>One of them is drawn by lot.</summary>
    public ObjectTemplate[] ExplodeEffectPrefabArray = [];

    public float explodeOffseY;

    public SceneObject? thrower { get; set; }
    public float throwStrength => 11;
    public float torqueStrength => 10;

    protected override void OnActive() => After(countDown, Explode);

    private void Explode()
    {
        var place = Transform.Position;
        var inStory = StoryThrow.Damage(StoryThrow.Grenade, thrower);
        SoundManger.instance.PlayFX(SoundManger.FX.FireBoob, place);
        GameLogicUtils.HitTargetWithRange(
            place, HIT_RANGE, thrower, inStory
                ?? attackValue, GameLogicUtils.HIT_TYPE.BAD_MAN, isCaculteAttack: inStory != null, MostVictims);
        GeneralUtils.QBCloneFromPool(GeneralUtils.GetRandomElementInArray(ExplodeEffectPrefabArray), place + new Vector2(0, explodeOffseY));
        SceneObject.Destroy();
    }
}
