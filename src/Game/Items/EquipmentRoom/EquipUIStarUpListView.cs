namespace KeepTheLamp;

/// <summary>The list of chips for the next star, and how many of each are chosen.</summary>
public sealed class EquipUIStarUpListView : Component
{
    /// <summary>The number of cells that are visible without scrolling.</summary>
    private const int Places = 8;

    public SceneObject content;
    public SceneObject nothing;
    public ObjectTemplate emptyCell;

    private readonly List<StarItemView> cells = [];
    private BagEquipBase piece;

    public int ChipId { get; private set; }

    public int UseCount { get; private set; }

    public Action? Changed { get; set; }

    /// <summary>Shows the chips for a piece. As many as are needed are chosen at once.</summary>
    public void SetData(BagEquipBase toImprove)
    {
        piece = toImprove;
        content.DestroyChildren();
        cells.Clear();
        foreach (var chip in StrengthenMgr.ChipsFor(piece.Kind).OrderByDescending(chip => (Fits(chip.id), chip.id == piece.ChipId)))
        {
            var cell = Tools.Instance.CreateStarItemView(chip.id, piece.Quality);
            cell.SceneObject.SetParent(content);
            cell.SetTouchAction(OnTapChip, id => Choose(id, UseCount - 1));
            cells.Add(cell);
        }
        nothing.SetActive(cells.Count == 0);
        if (cells.Count > 0)
        {
            for (var place = cells.Count; place < Places; place++) emptyCell.Copy(content);
        }
        Choose(cells is [var first, ..] && Fits(first.Id) ? first.Id : 0, int.MaxValue);
    }

    private bool Fits(int chip) => StoryItem.Of(chip, BagItemType.Chip).Level == piece.Quality;

    private void OnTapChip(int id)
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (!Fits(id)) TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("EquipStarUpUI_Hint"));
        else if (id != ChipId) Choose(id, int.MaxValue);
    }

    private void Choose(int id, int wanted)
    {
        var (owned, needed) = (BagMgr.Instance.GetOwnedCount(id), piece.IsMaxStar ? 0 : piece.NextStarCost - piece.starExp);
        (ChipId, UseCount) = (id, Math.Max(0, Math.Min(wanted, Math.Min(owned, needed))));
        foreach (var cell in cells)
        {
            cell.SetSelect(cell.Id == id);
            if (cell.Id == id) cell.SetItemCount(Invariant($"{UseCount}/{owned}"));
        }
        Changed?.Invoke();
    }
}
