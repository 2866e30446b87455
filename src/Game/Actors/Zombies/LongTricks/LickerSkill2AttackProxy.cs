namespace KeepTheLamp;

/// <summary>The tongue of the gossip. It shoots out until it hits something, and pulls a caught actor back.</summary>
public sealed class LickerSkill2AttackProxy : BasicZombieSkill2AttackProxy
{
    private const float ShortestTongue = 0.7f;
    private const float TongueHeight = 0.35f;
    private const float LongestTongue = 8;
    private const float UnitsASecond = 12;
    private const float SecondsHeld = 1;

    private Sprite tongue;
    private Transform? caught;
    private bool isGoingOut;

    protected override int UsualDamage => 60;
    protected override float UsualGap => 10;

    public override void StartRunSkill()
    {
        base.StartRunSkill();
        tongue.size = new Vector2(ShortestTongue, TongueHeight);
        tongue.SceneObject.SetActive(true);
        isGoingOut = true;
        caught = null;
    }

    public override void OnSkillInterrupted()
    {
        base.OnSkillInterrupted();
        if (tongue != null) tongue.SceneObject.SetActive(false);
    }

    protected override void OnCreate() => tongue = SceneObject.Find("SkillTongue")!.GetComponent<Sprite>()!;

    protected override void OnFrame()
    {
        if (!isRunning) return;

        var step = UnitsASecond * Time.Delta;
        if (isGoingOut) GoOut(step);
        else ComeBack(step);
    }

    private void GoOut(float step)
    {
        var width = tongue.size.X = Math.Min(tongue.size.X + step, LongestTongue);
        isGoingOut = !MeetsSomething(width) && width < LongestTongue;
    }

    private void ComeBack(float step)
    {
        step = Math.Min(step, tongue.size.X - ShortestTongue);
        tongue.size.X -= step;
        if (caught != null) caught.Position -= holder.Facing * step;
        isRunning = tongue.size.X > ShortestTongue + 0.001f;
    }

    private bool MeetsSomething(float width)
    {
        foreach (var hit in Ahead(tongue.Transform.Position, width))
        {
            if (hit.Whole.Tag == GlobalConfig.TAG_WALL || Smash(hit.Whole)) return true;
            if (hit.Whole.Tag != GlobalConfig.TAG_GOOD_GUY) continue;

            if (hit.Whole.GetComponent<ActorBTObjectHolderBasic>() is { } victim) Catch(victim);
            return true;
        }
        return false;
    }

    private void Catch(ActorBTObjectHolderBasic victim)
    {
        Strike(victim, Tools.Instance.GetRealAttackValue(SceneObject, trickDamage));
        if (victim.IsDead()) return;

        victim.SetOffPhysicControlTime(SecondsHeld);
        victim.rigid2D.Velocity = Vector2.Zero;
        caught = victim.Transform;
    }
}
