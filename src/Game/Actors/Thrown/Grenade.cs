namespace KeepTheLamp;

/// <summary>A grenade, which explodes after some seconds and hurts only zombies.</summary>
public sealed class Grenade : Component, IThrowableObject
{
    private const float HitRange = 1.5f;
    private const int MostVictims = 100;

    public int attackValue;

    /// <summary>The seconds until the explosion.</summary>
    public float countDown;

    /// <summary>The effects of the explosion, of which one is chosen at random.</summary>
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
            place, HitRange, thrower, inStory ?? attackValue,
            GameLogicUtils.HIT_TYPE.BAD_MAN, ignoresArmour: inStory != null, MostVictims);
        GeneralUtils.QBCloneFromPool(GeneralUtils.GetRandomElementInArray(ExplodeEffectPrefabArray), place + new Vector2(0, explodeOffseY));
        SceneObject.Destroy();
    }
}
