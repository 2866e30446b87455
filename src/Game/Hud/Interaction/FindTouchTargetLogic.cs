namespace KeepTheLamp;

/// <summary>
/// Finds the nearest thing in front of the hero that he can use, marks it, and tells the button that uses it. An exit that he has run past
/// counts where there is nothing else.
/// </summary>
public sealed class FindTouchTargetLogic : Component
{
    private const float EyeHeight = 1;
    private const float ReachAhead = 1.5f;
    private const float ReachUp = 2.5f;
    private const float SecondsWhileStanding = 1;

    private readonly List<RayHit> hits = [];
    private readonly int searchedLayers = Layers.Mask(GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK, GlobalConfig.LAYER_ITEM_PHYSIC_BLOCK,
        GlobalConfig.LAYER_GAMESCENE, GlobalConfig.LAYER_ACTOR, GlobalConfig.LAYER_SPECIAL);

    private List<SceneExitSign> exits;
    private SelectItem? selectItem;
    private UpdateIcomMark? iconMark;
    private Action useSelection;
    private (Vector2 Place, float Facing) searchedFrom;
    private float sinceLastSearch;

    protected override void OnCreate() => useSelection = () => selectItem?.Use();

    protected override void OnStart() => exits = SceneObject.FindAll<SceneExitSign>();

    protected override void OnFrame()
    {
        if (Tools.Instance.GetPlayer() is not { } hero) return;
        sinceLastSearch += Time.Delta;
        var here = (hero.Position, hero.LocalScale.X < 0 ? -1f : 1f);
        var isOfferGone = selectItem is { } offered && (offered.Thing == null || !offered.Thing.IsActive);
        if (here == searchedFrom && sinceLastSearch <= SecondsWhileStanding && !isOfferGone) return;

        searchedFrom = here;
        sinceLastSearch = 0;
        selectItem = null;
        var distance = float.MaxValue;
        Search(new Vector2(searchedFrom.Facing, 0), ReachAhead, ref distance);
        Search(Vector2.UnitY, ReachUp, ref distance);
        if (selectItem == null) SearchBehind();
        Publish();
    }

    private void SearchBehind()
    {
        foreach (var exit in exits)
        {
            if (exit != null && exit.IsActive && exit.IsBehind(searchedFrom.Place)) selectItem = SelectItem.Recognise(exit.SceneObject);
        }
    }

    private void Search(Vector2 direction, float reach, ref float distance)
    {
        Physics.CastRay(searchedFrom.Place + new Vector2(0, EyeHeight), direction, reach, searchedLayers, hits);
        foreach (var hit in hits)
        {
            if (hit.Distance >= distance || !SelectItem.CanBeTouched(hit.Part)) continue;
            selectItem = SelectItem.Recognise(hit.Part) ?? selectItem;
            if (selectItem != null) distance = hit.Distance;
        }
    }

    private void Publish()
    {
        var marked = selectItem?.Mark;
        var mark = marked == null ? null : marked.GetComponent<UpdateIcomMark>() ?? marked.AddComponent<UpdateIcomMark>();
        var kind = selectItem?.Kind ?? InteractionKind.None;
        if (mark != iconMark)
        {
            if (iconMark != null) iconMark.UpdateSpirte(select: false, kind);
            if (mark != null) mark.UpdateSpirte(select: true, kind);
            iconMark = mark;
        }
        DelegateMgr.Instance.updateInteraction.Send(selectItem != null, kind, selectItem != null ? useSelection : null);
    }
}
