namespace KeepTheLamp;

/// <summary>One piece of a <see cref="QBExplosion2D"/>: it flies, lies still and fades.</summary>
public class QBExplosion2DChild : QBRecyclableObject
{
    private const float FadeSeconds = 0.5f;

    private bool isVanishing;
    private Body body;
    private List<Sprite> sprites;
    private Vector2 startPlace;
    private float startAngle;

    protected QBExplosion2D? explosion { get; private set; }

    public void SetParent(QBExplosion2D parent) => explosion = parent;

    protected override void Initialize()
    {
        startPlace = Transform.LocalPosition;
        startAngle = Transform.LocalAngle;
        body = GetComponent<Body>()!;
        sprites = [.. SceneObject.GetComponentsBelow<Sprite>()];
    }

    protected override void OnRestore()
    {
        isVanishing = false;
        foreach (var sprite in sprites) sprite.color = Color.White;
        Transform.LocalPosition = startPlace;
        Transform.LocalAngle = startAngle;
    }

    protected override void OnFixedStep()
    {
        if (isVanishing || !body.IsAsleep) return;

        isVanishing = true;
        foreach (var sprite in sprites) sprite.TweenAlpha(0, FadeSeconds);
        this.TweenNothing(FadeSeconds).Then(() =>
        {
            body.Velocity = Vector2.Zero;
            if (explosion != null) explosion.OnChildExplodeFinish();
        });
    }
}
