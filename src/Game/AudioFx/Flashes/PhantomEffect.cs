namespace KeepTheLamp;

/// <summary>Leaves fading pictures behind the hero while he runs in a fast suit.</summary>
public sealed class PhantomEffect : Component
{
    private const float SecondsApart = 0.08f;
    private const float FadeSeconds = 0.3f;
    private const string Head = "head";

    private readonly Color startColor = Color.Parse("#15ceffb4");
    private readonly Color endColor = Color.Parse("#15ceff").WithAlpha(0.2f);
    private readonly Color faceColor = Color.White.WithAlpha(0f);

    private Material? material;
    private SceneObject? skeleton;

    /// <summary>The template of the pictures; null for suits that leave none.</summary>
    private ObjectTemplate? afterimage;
    private double lastShowTime;

    /// <summary>To be called when the hero has changed his clothes.</summary>
    public void ChangeEffect()
    {
        Forget();
        skeleton = SceneObject.Find("Skeleton");
        if (skeleton == null || !IronmanMgr.IsCreate || IronmanMgr.Instance.GetCurMKInfo() is not { moveEffect: 1 }) return;

        var picture = skeleton.Copy(PoolMgr.Instance.PoolGo);
        picture.SetActive(false);
        picture.Find("shadow")?.Destroy();
        picture.Find("weapon")?.Destroy();
        // Drawn behind the hero, since they would else colour him blue.
        if (picture.GetComponent<SortingGroup>() is { } group) group.order--;
        foreach (var sprite in picture.GetComponentsBelow<Sprite>(inactiveToo: true)) sprite.material = material;
        afterimage = new ObjectTemplate(picture) { Name = "Phantom" };
    }

    /// <summary>To be called when the hero has moved.</summary>
    public void UpdateEffect()
    {
        if (afterimage == null || Time.Now <= lastShowTime + SecondsApart) return;

        var effect = GeneralUtils.QBCloneFromPool(afterimage, Transform.Position)!;
        TakePose(effect, skeleton!);
        effect.Transform.LocalScale = Transform.LocalScale;
        PlayerEffect(effect);
        lastShowTime = Time.Now;
    }

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.playerPostionXChange, UpdateEffect);
        Listen(DelegateMgr.Instance.playerUpdateEquipFinish, ChangeEffect);
    }

    protected override void OnStart()
    {
        material = Resources.Load<Material>("Material/DefaultSprite");
        lastShowTime = Time.Now;
        ChangeEffect();
    }

    protected override void OnInactive() => Forget();

    private static void TakePose(SceneObject picture, SceneObject living)
    {
        foreach (var part in picture.Children)
        {
            if (living.Find(part.Name) is not { } model) continue;

            part.Transform.LocalPosition = model.Transform.LocalPosition;
            part.Transform.LocalAngle = model.Transform.LocalAngle;
            part.Transform.LocalScale = model.Transform.LocalScale;
            TakePose(part, model);
        }
    }

    private void PlayerEffect(SceneObject effect)
    {
        foreach (var sprite in effect.GetComponentsBelow<Sprite>())
        {
            sprite.color = sprite.SceneObject.Name == Head ? faceColor : startColor;
            if (sprite.SceneObject.Name != Head) sprite.TweenColor(endColor, FadeSeconds);
        }
        effect.TweenNothing(FadeSeconds).Then(() => GeneralUtils.QBRecylseToPool(effect));
    }

    private void Forget()
    {
        if (afterimage == null) return;

        PoolMgr.Instance.ClearPool(afterimage.Name);
        afterimage.Root.Destroy();
        afterimage = null;
    }
}
