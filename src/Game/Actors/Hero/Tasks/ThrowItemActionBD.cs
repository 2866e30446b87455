namespace KeepTheLamp;

/// <summary>Throws the item of the hero's command. It fails if the item is gone by now.</summary>
public sealed class ThrowItemActionBD : HeroTask
{
    private const float Steepness = 60;

    /// <param name="side">1 to the right, -1 to the left.</param>
    public static void Throw(ObjectTemplate item, SceneObject thrower, Vector2 hand, float side)
    {
        var thing = item.Copy(localPosition: hand);
        thing.GetComponent<SceneActiveCreateStuffBasic>()?.FirstTimeCreate();
        var thrown = thing.GetComponent<IThrowableObject>()!;
        thrown.thrower = thrower;

        var body = thing.GetComponent<Body>()!;
        body.AddImpulse(GeneralUtils.GetDirectionWithAngle2D(Steepness) * new Vector2(side, 1) * thrown.throwStrength);
        if (thrown.torqueStrength > 0) body.AddTorque(-side * thrown.torqueStrength);
    }

    protected override TreeStatus OnUpdate()
    {
        if (!EatItemActionBD.Take(Command)) return TreeStatus.Failure;

        Throw(Command.ThrowOrEatItemPrefab!, SceneObject, holder.throwPH.Position, holder.Facing.X);
        return TreeStatus.Success;
    }
}
