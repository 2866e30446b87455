namespace KeepTheLamp;

/// <summary>One parcel, and the thing that jumps out of it.</summary>
public sealed class ParcelView : Component
{
    private const int FirstRareQuality = 4;

    public Animator animator;
    public ItemView item;

    /// <summary>Says of a weapon or garment whether it is new, or came as parts.</summary>
    public Text note;

    /// <summary>The light behind the two best qualities.</summary>
    public SceneObject[] effects;

    /// <param name="count">Of a weapon or garment 0 if the hero had it already.</param>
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
