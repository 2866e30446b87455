namespace KeepTheLamp;

/// <summary>Throws the item of the hero's command in an arc. Fails when it has gone meanwhile.</summary>
public sealed class ThrowItemActionBD : HeroTask
{
    private const float Steepness = 60;

    protected override TreeStatus OnUpdate()
    {
        if (!EatItemActionBD.Take(Command)) return TreeStatus.Failure;

        var thing = Command.ThrowOrEatItemPrefab!.Copy(localPosition: holder.throwPH.Position);
        thing.GetComponent<SceneActiveCreateStuffBasic>()?.FirstTimeCreate();

        var thrown = thing.GetComponent<IThrowableObject>()!;
        thrown.thrower = SceneObject;

        var side = holder.Facing.X;
        var body = thing.GetComponent<Body>()!;
        body.AddImpulse(GeneralUtils.GetDirectionWithAngle2D(Steepness) * new Vector2(side, 1) * thrown.throwStrength);
        if (thrown.torqueStrength > 0) body.AddTorque(-side * thrown.torqueStrength);
        return TreeStatus.Success;
    }
}
