namespace KeepTheLamp;

// Zombies that come down from the sky on a defence night, swinging from side to side.
public partial class ZombieObjectHolder
{
    public const byte FromLeft = 0, FromRight = 1;

    private const float SwingSpeed = 2;
    private const float SwingWidth = 3;
    private const float SwingHeight = 1;

    private Vector2 swingMiddle;
    private float swingDirection;
    private float swungBy;

    /// <summary>The side of the house from which the zombie has come.</summary>
    public byte ComeFrom { get; set; }

    /// <summary>Whether the zombie also attacks cannons of the other side, because one of them has hit it inside the house.</summary>
    public bool UnLimitAttack { get; set; }

    /// <summary>Whether it stood inside the house when <see cref="HouseDrain"/> last looked.</summary>
    public bool haveStayHouse { get; set; }

    public bool IsInAir
    {
        get;
        set
        {
            field = value;
            swingMiddle = Transform.Position;
            swingDirection = Dice.Range(0f, 1f) > 0.5f ? -1 : 1;
            swungBy = 0;
        }
    }

    protected override void OnFixedStep()
    {
        base.OnFixedStep();
        if (IsInAir) Swing();
    }

    private void Swing()
    {
        var step = swingDirection * SwingSpeed * Time.FixedDelta;
        swungBy += step;
        Transform.Position = new Vector2(swingMiddle.X + swungBy, Transform.Position.Y + step / SwingWidth * SwingHeight);
        if (swungBy * swingDirection > SwingWidth) swingDirection = -swingDirection;
    }
}
