namespace KeepTheLamp;

/// <summary>The mark over a thing shows what can be done with it while the hero stands before it.</summary>
public sealed class UpdateIcomMark : Component
{
    private Sprite? spriteRenderer;
    private Picture? oldSprite;

    public void UpdateSpirte(bool select, InteractionKind kind)
    {
        if (spriteRenderer != null) spriteRenderer.image = select ? kind.Icon() : oldSprite;
    }

    protected override void OnCreate()
    {
        spriteRenderer = GetComponent<Sprite>();
        if (spriteRenderer != null) oldSprite = spriteRenderer.image;
    }
}
