using static KeepTheLamp.GameLogicUtils;

namespace KeepTheLamp;

/// <summary>All actors that a blast or a wide blow reaches, each of them once. Walls stop it.</summary>
/// <remarks>All are found before the first one is hit, since that one may burst and hit others itself.</remarks>
public sealed class Victims(HIT_TYPE hitType) : List<SceneObject>
{
    private static readonly List<RayHit> hits = Scenes.ScratchList<RayHit>();

    /// <summary>Adds those around a place, to the right first and then to the left.</summary>
    public void AddAround(Vector2 place, float range, int most = int.MaxValue)
    {
        AddAlong(place, Vector2.UnitX, range, most);
        AddAlong(place, -Vector2.UnitX, range, most);
    }

    /// <param name="most">The greatest number, with those that are in the list already.</param>
    public void AddAlong(Vector2 start, Vector2 direction, float range, int most)
    {
        Physics.CastRay(start, direction, range, Tools.Instance.GetSerachLayer(), hits);
        foreach (var hit in hits)
        {
            if (Count >= most || hit.Whole.Tag == GlobalConfig.TAG_WALL) return;
            if (IsMeant(hit.Whole.Tag) && !Contains(hit.Whole)) Add(hit.Whole);
        }
    }

    public void Hit(HitInfoData hitInfo)
    {
        foreach (var victim in this) victim.GetComponent<IAttackableObject>()?.OnReceiveHitInfo(hitInfo);
    }

    private bool IsMeant(string tag) => hitType switch
    {
        HIT_TYPE.BAD_MAN => tag == GlobalConfig.TAG_BAD_GUY,
        HIT_TYPE.GOOD_MAN => tag is GlobalConfig.TAG_GOOD_GUY or GlobalConfig.TAG_ROAD_BLOCK,
        _ => true,
    };
}
