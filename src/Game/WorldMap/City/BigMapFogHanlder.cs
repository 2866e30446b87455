namespace KeepTheLamp;

/// <summary>Removes the fog from the tiles that the player has seen.</summary>
public sealed class BigMapFogHanlder : Component
{
    private const float LiftSeconds = 0.7f;

    /// <summary>The wisp of fog that fades away over a newly seen tile.</summary>
    public ObjectTemplate wisp;

    private TileMap tilemap;

    private static List<QBIntVector2> Seen => Current.Map.noForgOfWarTileList;

    protected override void OnStart()
    {
        tilemap = GetComponent<TileMap>()!;
        foreach (var tile in Seen) tilemap.Erase(tile.x, tile.y);
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.BIG_MAP_FOG_VO_CHANGE), Refresh);
    }

    private void Refresh()
    {
        foreach (var tile in Seen.Where(tile => tilemap.HasTile(tile.x, tile.y)))
        {
            tilemap.Erase(tile.x, tile.y);
            var lifting = wisp.Copy(SceneObject, BigMapUtils.GetTileCenterPos(tile));
            lifting.Transform.TweenScale(0.6f, LiftSeconds).Unscaled();
            lifting.GetComponent<Sprite>()!.TweenAlpha(0, LiftSeconds).Unscaled().Then(lifting.Destroy);
        }
    }
}
