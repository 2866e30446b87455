namespace KeepTheLamp;

/// <summary>Checks whether the hero is near its object: in each frame while he walks, now and then while he stands.</summary>
public sealed class HeroDistanceChecker : Component
{
    private const float SecondsBetweenLooks = 0.8f;

    public float distance = 2;

    private PlayerObjectHolder? hero;
    private float sinceLastLook = float.PositiveInfinity;

    public bool isNear { get; private set; }

    /// <summary>Called at once with the present answer, and after every check.</summary>
    public Action<bool>? CheckAction
    {
        get;
        set
        {
            field = value;
            value?.Invoke(isNear);
        }
    }

    protected override void OnActive() => Listen(DelegateMgr.Instance.changeRole, OnChangeRole);

    protected override void OnStart() => hero = Tools.Instance.GetPlayerObjectHolder();

    protected override void OnFrame()
    {
        sinceLastLook += Time.Delta;
        if (hero == null || (sinceLastLook <= SecondsBetweenLooks && !hero.IsMoveActorBySpeed)) return;

        sinceLastLook = 0;
        isNear = Vector2.Distance(hero.Transform.Position, Transform.Position) <= distance;
        CheckAction?.Invoke(isNear);
    }

    private void OnChangeRole(int index) => hero = Tools.Instance.GetPlayerObjectHolder();
}
