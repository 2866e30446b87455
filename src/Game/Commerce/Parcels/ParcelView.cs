namespace KeepTheLamp;

/// <summary>A parcel that is opened, and the thing that comes out of it.</summary>
public sealed class ParcelView : Component
{
    private const int FirstRareQuality = 4;

    public Animator animator;
    public ItemView item;

    /// <summary>Says whether a weapon or garment is new, or was turned into chips.</summary>
    public Text note;

    /// <summary>The light behind the two best qualities.</summary>
    public SceneObject[] effects;

    /// <param name="count">The number; 0 for a weapon or garment that the player had already.</param>
    public void Wrap(int id, BagItemType type, int count)
    {
        item.SetItemId(id, type, showBagCount: false);
        item.SetTouchAction(_ => Tools.Instance.ShowItemDetailTip(id, type));
        if (type is BagItemType.Item or BagItemType.Chip) item.SetItemCount(count);
        else note.text = QuillBoxFacade.I18N.GetText(count > 0 ? "ShopCardShowUI_New" : "ShopCardShowUI_Double");

        foreach (var (index, effect) in effects.Index()) effect.SetActive(item.Quality == FirstRareQuality + index);
    }

    public void Open() => animator.Play("Open");

    public void ShowOpened() => animator.Play("Opened");
}
