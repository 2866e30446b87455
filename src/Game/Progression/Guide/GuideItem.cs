namespace KeepTheLamp;

/// <summary>The guide's pointer. It follows its target, which is a button or somebody in the scene.</summary>
public sealed class GuideItem : Component
{
    /// <summary>The key that presses the target if it has no key of its own.</summary>
    private const Key LentKey = Key.Space;

    /// <summary>The length of the arrow beside the target.</summary>
    private const float Reach = 76;

    /// <summary>The looks of the pointer. The table names one; for an unknown name the first is used.</summary>
    public SceneObject[] layouts = [];

    /// <summary>The arrow. It is above the target, or below it if there is no room.</summary>
    public RectTransform marker;
    public Transform arrow;

    /// <summary>Shows the key of the target, unless the target shows it itself.</summary>
    public KeyCap keyCap;

    private SceneObject? target;
    private Area whole;
    private Shortcut? lent;

    /// <summary>The area of target and arrow, as seen from the middle of the screen.</summary>
    public Area Covered { get; private set; }

    public void Show(SceneObject shown, string layout, bool wantsClick)
    {
        target = shown;
        whole = shown.Transform is RectTransform control ? GuideSight.WholeOf(control) : default;
        var chosen = layouts.FirstOrDefault(one => one.Name == layout, layouts[0]);
        foreach (var one in layouts) one.SetActive(one == chosen);
        keyCap.fixedKey = wantsClick ? KeyOf(shown) : Key.None;
        keyCap.SceneObject.SetActive(!shown.Children.Any(child => child.GetComponent<KeyCap>() != null));
        SceneObject.SetActive(true);
        OnLateFrame();
    }

    public void Hide()
    {
        if (lent != null) lent.Destroy();
        SceneObject.SetActive(false);
    }

    protected override void OnLateFrame()
    {
        if (target == null) return;

        var screen = SceneObject.Parent!.Rect;
        var area = target.Transform is RectTransform rect
            ? Canvases.AreaIn(screen, rect, whole)
            : new Area(Canvases.SceneToLocal(screen, target.Transform.Position), Vector2.Zero);
        (SceneObject.Rect.AnchoredPosition, SceneObject.Rect.Size) = (area.Center, area.Size);

        var isAbove = area.Max.Y + Reach < screen.LocalArea.Max.Y;
        marker.AnchoredPosition = new Vector2(0, (isAbove ? 1 : -1) * (area.Size.Y + Reach) / 2);
        arrow.LocalScale = new Vector2(1, isAbove ? 1 : -1);
        Covered = new Area(area.Min - new Vector2(0, isAbove ? 0 : Reach), area.Size + new Vector2(0, Reach));
    }

    private Key KeyOf(SceneObject control)
    {
        if (control.GetComponent<Shortcut>() is { key: not Key.None } own) return own.key;

        lent = control.AddComponent<Shortcut>();
        return lent.key = LentKey;
    }
}
