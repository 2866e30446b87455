namespace KeepTheLamp;

/// <summary>The mark over a thing shows what can be done with it while the hero stands before it.</summary>
public sealed class UpdateIcomMark : Component
{
    private const float HeroHeight = 2;

    /// <summary>The height of the mark over the hero, in units: above his head and the bar that fills while he searches.</summary>
    private const float OverTheHero = 2.75f;

    private Sprite? spriteRenderer;
    private Picture? usualPicture;
    private Vector2 restingPlace;

    public void UpdateSpirte(bool select, InteractionKind kind)
    {
        if (spriteRenderer != null) spriteRenderer.image = select ? kind.Icon() : usualPicture;
        var wouldCoverHisFace = select && kind == InteractionKind.Chest && restingPlace.Y < HeroHeight;
        Transform.LocalPosition = wouldCoverHisFace ? restingPlace with { Y = OverTheHero } : restingPlace;
    }

    protected override void OnCreate()
    {
        restingPlace = Transform.LocalPosition;
        spriteRenderer = GetComponent<Sprite>();
        if (spriteRenderer != null) usualPicture = spriteRenderer.image;
    }
}
