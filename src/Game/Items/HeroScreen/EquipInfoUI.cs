namespace KeepTheLamp;

/// <summary>The card of a weapon or garment that the hero can put on.</summary>
public sealed class EquipInfoUI : ItemCardUI
{
    public void SetItemId(int id, BagItemType type) => Show(id, type);

    public void OnClickWear()
    {
        Close();
        if (Shown.Piece is not { } piece || HeroInfoUI.IsFull(piece.Slot)) return;

        ButtonEvents.Play(SoundManger.FX.Dress);
        ServerDataMgr.Instance.RpgWearEquipReq(
            piece.Kind, piece.id, HeroMgr.Instance.GetEquipList().GetValueOrDefault(piece.Slot)?.id ?? 0);
    }
}
