namespace KeepTheLamp;

/// <summary>Small functions for behaviour trees: where an actor looks, and what it can reach.</summary>
public static class BDUtils
{
    private const float DeepestLook = 10;
    private const float HighestStep = 1.5f;

    private static readonly int floors = Layers.Mask(GlobalConfig.LAYER_STATIC_PHYSIC_BLOCK);
    private static readonly List<RayHit> hits = Scenes.ScratchList<RayHit>();

    /// <param name="originalFaceTo">The side to which the actor looks in its pictures.</param>
    public static Vector2 GetCurrentFaceDir(Transform target, GlobalConfig.DIRECTION_2D originalFaceTo) =>
        target.LocalScale.X > 0 == (originalFaceTo == GlobalConfig.DIRECTION_2D.RIGHT) ? Vector2.UnitX : -Vector2.UnitX;

    /// <param name="originalFaceTo">The same as a number of <see cref="MetaActorAttributeData"/>.</param>
    public static Vector2 GetCurrentFaceDirV2(Transform target, int originalFaceTo) => GetCurrentFaceDir(
        target, originalFaceTo == MetaActorAttributeData.LEFT ? GlobalConfig.DIRECTION_2D.LEFT : GlobalConfig.DIRECTION_2D.RIGHT);

    /// <summary>Turns an actor to a place.</summary>
    public static void Turn(Transform actor, Vector2 facing, float x)
    {
        if (facing.X > 0 != x > actor.Position.X) actor.LocalScale *= new Vector2(-1, 1);
    }

    /// <summary>The height of the floor below a place; null if there is none.</summary>
    public static float? FloorUnder(Vector2 place)
    {
        Physics.CastRay(place, -Vector2.UnitY, DeepestLook, floors, hits);
        return hits.Count > 0 ? hits[0].Point.Y : null;
    }

    /// <summary>Whether the floor below a place is about at this height, so that both are on the same floor.</summary>
    public static bool IsOverFloorAt(Vector2 place, float height) =>
        FloorUnder(place) is { } floor && Math.Abs(height - floor) <= HighestStep;

    /// <summary>Sets a trigger of the animator, and resets all others.</summary>
    public static void SetOnlyTrigger(this Animator animator, AnimationConfig.TRIGGER trigger)
    {
        animator.ResetTriggers();
        animator.SetTrigger(Enum.GetName(trigger)!);
    }

    public static bool IsTargetInRange(float targetPosX, float selfPosX, float range, Vector2 faceDir, bool isBothDirection)
    {
        var ahead = faceDir.X < 0 ? selfPosX - targetPosX : targetPosX - selfPosX;
        return Math.Abs(ahead) <= range && (isBothDirection || ahead > 0);
    }

    public static SceneObject? FindFirstAttackableTarget(
        Transform self, Vector2 searchDir, float checkRange, bool isSearchOppositeDirection, int searchLayer,
        List<GlobalConfig.ALL_TAG> checkTagList, List<GlobalConfig.ALL_TAG> obstacleTagList)
    {
        var origin = self.PointToWorld(new Vector2(0, BDConfig.RAYCAST_OFFSET_Y));
        var ahead = FindFirstAttackableTarget(origin, searchDir, checkRange, searchLayer, checkTagList, obstacleTagList);
        if (ahead != null || !isSearchOppositeDirection) return ahead;
        return FindFirstAttackableTarget(
            origin, searchDir with { X = -searchDir.X }, checkRange, searchLayer, checkTagList, obstacleTagList);
    }

    /// <summary>The nearest thing with one of the tags; null if an obstacle is in front of it.</summary>
    public static SceneObject? FindFirstAttackableTarget(
        Vector2 origin, Vector2 direction, float checkRange, int searchLayer,
        List<GlobalConfig.ALL_TAG> checkTagList, List<GlobalConfig.ALL_TAG> obstacleTagList)
    {
        Physics.CastRay(origin, direction, checkRange, searchLayer, hits);
        foreach (var hit in hits)
        {
            if (IsInTagList(hit.Whole.Tag, checkTagList)) return hit.Whole;
            if (IsInTagList(hit.Whole.Tag, obstacleTagList)) break;
        }
        return null;
    }

    public static bool IsInTagList(string tagName, List<GlobalConfig.ALL_TAG> tags)
    {
        foreach (var tag in tags)
        {
            if (Enum.GetName(tag) == tagName) return true;
        }
        return false;
    }
}
