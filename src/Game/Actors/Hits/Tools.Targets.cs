using static KeepTheLamp.GlobalConfig;

namespace KeepTheLamp;

// Finds targets among the hits of rays. All lists are sorted by distance, and a closed door hides what is behind it.
public sealed partial class Tools
{
    private const float SplashHeight = 0.5f;

    private static readonly List<RayHit> splashRight = Scenes.ScratchList<RayHit>(), splashLeft = Scenes.ScratchList<RayHit>();

    public int GetSerachLayer() => Layers.Mask(LAYER_STATIC_PHYSIC_BLOCK, LAYER_ITEM_PHYSIC_BLOCK, LAYER_ACTOR);

    /// <summary>Whether an object is an enemy. A body that can be searched has the same tag, but isn't one.</summary>
    public bool CheckIsEmeny(SceneObject go) => go.Tag == TAG_BAD_GUY && go.GetComponent<SceneZombieDiedChest>() == null;

    /// <summary>The nearest enemy in two directions. At equal distances, the first direction counts.</summary>
    public SceneObject? GetTarget(List<RayHit>? hits, List<RayHit>? hitsBehind, float minRange)
    {
        var (ahead, behind) = (FirstEnemy(hits, minRange), FirstEnemy(hitsBehind, minRange));
        return (behind?.Distance < (ahead?.Distance ?? float.PositiveInfinity) ? behind : ahead)?.Whole;
    }

    /// <summary>The first enemy that stands less than <paramref name="below"/> below a place.</summary>
    public SceneObject? GetTarget(List<RayHit>? hits, Vector2 relativePos, float minRange, float below) =>
        FirstEnemy(hits, minRange, above: relativePos.Y - below)?.Whole;

    /// <summary>The nearest zombies in two directions, each of them once.</summary>
    public List<SceneObject> GetNearZombies(List<RayHit> hits, List<RayHit> hitsBehind, int count) =>
    [
        .. hits.TakeWhile(hit => !IsClosedDoor(hit)).Concat(hitsBehind.TakeWhile(hit => !IsClosedDoor(hit)))
            .Where(hit => hit.Whole.Tag == TAG_BAD_GUY)
            .OrderBy(hit => hit.Distance)
            .Select(hit => hit.Whole)
            .Distinct()
            .Take(count),
    ];

    /// <summary>Hits and pushes the nearest zombies around one that was hit already, which counts as one of them.</summary>
    /// <param name="nextSound">From so many victims on, <paramref name="fx2"/> is played instead of <paramref name="fx1"/>.</param>
    public void HitAround(
        int hurtCount, float range, SceneObject target, int checkLayer, HitInfoData hitInfo, Vector2 force,
        SoundManger.FX fx1 = SoundManger.FX.NONE, SoundManger.FX fx2 = SoundManger.FX.NONE, int nextSound = 0) =>
        PlayGroudEffect(hurtCount, range, target, checkLayer, hitInfo, force, fx1, fx2, nextSound);

    /// <summary>Hits and pushes the nearest zombies around a place.</summary>
    public void HitAround(int hurtCount, float range, Vector2 targetPos, int checkLayer, HitInfoData hitInfo, Vector2 force) =>
        PlayGroudEffect(hurtCount, range, targetPos, checkLayer, hitInfo, force);

    /// <summary>The old name of <c>HitAround</c>, for hot-fix scripts.</summary>
    public void PlayGroudEffect(
        int hurtCount, float range, SceneObject target, int checkLayer, HitInfoData hitInfo, Vector2 force,
        SoundManger.FX fx1, SoundManger.FX fx2, int nextSound)
    {
        if (hurtCount < 1 || range <= 0) return;

        var others = FindAround(target.Transform.Position, range, checkLayer, hurtCount);
        others.Remove(target);
        HitAndPush(others, hitInfo, force);
        SoundManger.instance.PlayFX(others.Count >= nextSound ? fx2 : fx1);
    }

    /// <summary>The old name of <c>HitAround</c>, for hot-fix scripts.</summary>
    public void PlayGroudEffect(int hurtCount, float range, Vector2 targetPos, int checkLayer, HitInfoData hitInfo, Vector2 force)
    {
        if (hurtCount > 0 && range > 0) HitAndPush(FindAround(targetPos, range, checkLayer, hurtCount), hitInfo, force);
    }

    /// <summary>The damage of a zombie's special attack. In the story mode it depends on the zombie's own attack.</summary>
    public int GetRealAttackValue(SceneObject? zombie, int defaultValue) =>
        IsStoryMode && zombie != null && zombie.GetComponent<ZombieObjectHolder>()?.entityInfo is { } row
            ? Utile.RoundToInt(row.Attck * row.zombies_skill)
            : defaultValue;

    /// <summary>On a defence night: whether a zombie can attack the cannon on a platform.</summary>
    /// <param name="unLimit">Whether it also attacks the cannons of the other side.</param>
    /// <param name="comeFrom">The side from which the zombie has come: <see cref="ZombieObjectHolder.ComeFrom"/>.</param>
    public bool MayGoForCannon(bool unLimit, byte comeFrom, int platform) => CheckCanFireWeapon(unLimit, comeFrom, platform);

    /// <summary>Whether a platform is on the other side of the house than the zombie.</summary>
    public bool IsAcrossHouse(byte comeFrom, int platform) => CheckIsLimit(comeFrom, platform);

    /// <summary>The old name of <see cref="MayGoForCannon"/>, for hot-fix scripts.</summary>
    public bool CheckCanFireWeapon(bool unLimit, byte comeFrom, int platform) => unLimit || !IsAcrossHouse(comeFrom, platform);

    /// <summary>The old name of <see cref="IsAcrossHouse"/>, for hot-fix scripts.</summary>
    public bool CheckIsLimit(byte comeFrom, int platform) => comeFrom switch
    {
        ZombieObjectHolder.FromLeft => !GameConst.DFLeftPlatform.Contains(platform),
        ZombieObjectHolder.FromRight => !GameConst.DFRightPlatform.Contains(platform),
        _ => true,
    };

    /// <summary>Whether there is a wall or door, open or closed.</summary>
    public bool IsHaveWallOrDoor(List<RayHit> walls) => walls.Exists(hit => hit.Part.Tag is TAG_WALL or TAG_DOOR);

    /// <summary>The first door, open or closed.</summary>
    public SceneObject? GetDoor(List<RayHit> hits) =>
        hits.FindIndex(hit => hit.Part.Tag == TAG_DOOR) is >= 0 and var first ? hits[first].Part : null;

    private static bool IsClosedDoor(RayHit hit) => hit.Part.Tag == TAG_DOOR && hit.Part.Find("LightBlock") is { IsActive: true };

    private static void HitAndPush(List<SceneObject> zombies, HitInfoData hitInfo, Vector2 force)
    {
        foreach (var zombie in zombies)
        {
            zombie.GetComponent<IAttackableObject>()?.OnReceiveHitInfo(hitInfo);
            if (force.X != 0) zombie.GetComponent<Body>()?.AddImpulse(force);
        }
    }

    private RayHit? FirstEnemy(List<RayHit>? hits, float minRange, float above = float.NegativeInfinity)
    {
        if (hits == null) return null;

        foreach (var hit in hits)
        {
            if (IsClosedDoor(hit)) break;
            if (hit.Distance >= minRange && CheckIsEmeny(hit.Whole) && hit.Whole.Transform.Position.Y > above) return hit;
        }
        return null;
    }

    private List<SceneObject> FindAround(Vector2 place, float range, int layers, int count)
    {
        place.Y += SplashHeight;
        Physics.CastRay(place, Vector2.UnitX, range, layers, splashRight);
        Physics.CastRay(place, -Vector2.UnitX, range, layers, splashLeft);
        return GetNearZombies(splashRight, splashLeft, count);
    }
}
