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

    /// <summary>The chosen chips, and how many of each.</summary>
    public List<Pb.BagItem> Chosen { get; private set; } = [];

    public int UseCount => Chosen.Sum(chip => chip.Count);

    public bool HasFitting => cells is [var first, ..] && Fits(first.Id);

    public Action? Changed { get; set; }

    private int Needed => piece.IsMaxStar ? 0 : piece.NextStarCost - piece.starExp;

    /// <summary>
    /// Shows the chips for a piece. As many as are needed are chosen at once, of those that can be spared. If these make no star together,
    /// other kinds than its own are left alone: something else can still be made of them.
    /// </summary>
    public void SetData(BagEquipBase toImprove)
    {
        piece = toImprove;
        content.DestroyChildren();
        cells.Clear();
        foreach (var chip in StrengthenMgr.ChipsFor(piece.Kind).OrderByDescending(chip => (Fits(chip.id), chip.id == piece.ChipId)))
        {
            var cell = Tools.Instance.CreateStarItemView(chip.id, piece.Quality);
            cell.SceneObject.SetParent(content);
            cell.SetTouchAction(OnTapChip, TakeBack);
            cells.Add(cell);
        }
        nothing.SetActive(cells.Count == 0);
        if (cells.Count > 0)
        {
            for (var place = cells.Count; place < Places; place++) emptyCell.Copy(content);
        }
        var spare = StrengthenMgr.SpareChipsFor(piece).ToList();
        if (spare.Sum(chip => chip.count) < Needed) spare.RemoveAll(chip => chip.id != piece.ChipId);
        Choose(spare.Select(chip => chip.id));
    }

    private bool Fits(int chip) => StoryItem.Of(chip, BagItemType.Chip).Level == piece.Quality;

    /// <summary>Puts all chips of a kind back, or takes them before those that are chosen already.</summary>
    private void OnTapChip(int id)
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        var others = Chosen.Select(chip => chip.Id).Where(other => other != id).ToList();
        if (!Fits(id)) TipsMgr.Instance.OpenTips(QuillBoxFacade.I18N.GetText("EquipStarUpUI_Hint"));
        else Choose(others.Count < Chosen.Count ? others : [id, .. others]);
    }

    private void TakeBack(int id)
    {
        Chosen.Single(chip => chip.Id == id).Count--;
        ShowChosen();
    }

    /// <summary>Chooses as many chips of these kinds as the next star still needs.</summary>
    private void Choose(IEnumerable<int> kinds)
    {
        Chosen = [];
        var needed = Needed;
        foreach (var id in kinds)
        {
            var count = Math.Min(needed, BagMgr.Instance.GetOwnedCount(id));
            if (count > 0) Chosen.Add(new Pb.BagItem { Id = id, Count = count });
            needed -= count;
        }
        ShowChosen();
    }

    private void ShowChosen()
    {
        Chosen.RemoveAll(chip => chip.Count == 0);
        foreach (var cell in cells)
        {
            var chosen = Chosen.Find(chip => chip.Id == cell.Id);
            cell.SetSelect(chosen != null);
            if (chosen != null) cell.SetItemCount(Invariant($"{chosen.Count}/{BagMgr.Instance.GetOwnedCount(cell.Id)}"));
        }
        Changed?.Invoke();
    }
}
