namespace KeepTheLamp;

/// <summary>The turntable on which the three heroes stand. The one in front has the light.</summary>
public sealed class ChangeRoleReveal : RevealStage
{
    private const float TurnSeconds = 0.3f;

    /// <summary>The larger a hero is drawn, the nearer he stands.</summary>
    private const float OrderByScale = 30;

    private static readonly Vector2 place = new(-1000, -100);
    private static readonly Color shade = Color.Parse("#a9aecb");

    public Transform charactorParent;

    /// <summary>In front, to the right, to the left.</summary>
    public Transform[] positions = [];

    private WeaponRevealCharactor[] charactors = [];
    private int front;

    public static ChangeRoleReveal Create(Image shownIn) => Build<ChangeRoleReveal>("Prefab/Other/ChangeRoleReveal", place, shownIn);

    /// <summary>Only on the hero in front: in the same hat nobody could tell the three apart.</summary>
    public void SetRoleEquip(string? weaponID, int reformLv, string? hatID, string? bodyID, string? bagID)
    {
        charactors[front].SetCloth(hatID, bodyID, bagID);
        charactors[front].SetWeaponOld(weaponID, reformLv);
    }

    public void SetCurrentRole(int charactorID) => TurnTo(charactorID, isAtOnce: true);

    /// <returns>Who stands in front now.</returns>
    public int MoveRight() => TurnTo(front - 1, isAtOnce: false);

    /// <inheritdoc cref="MoveRight"/>
    public int MoveLeft() => TurnTo(front + 1, isAtOnce: false);

    protected override void OnCreate() =>
        charactors = [.. Enumerable.Range(0, Heroes.Count).Select(hero => WeaponRevealCharactor.Create(hero, charactorParent))];

    private static int Around(int index) => (index + Heroes.Count) % Heroes.Count;

    private int TurnTo(int charactorID, bool isAtOnce)
    {
        front = Around(charactorID);
        foreach (var hero in charactors)
        {
            var (figure, stand) = (hero.Transform, positions[Around(hero.charactorID - front)]);
            var isInFront = hero.charactorID == front;
            var group = hero.GetComponent<SortingGroup>()!;
            hero.SetCharactorLight(isInFront);
            group.order = (int)(stand.LocalScale.X * OrderByScale);
            group.tint = isInFront ? Color.White : shade;

            figure.KillTweens();
            if (isAtOnce) (figure.Position, figure.LocalScale) = (stand.Position, stand.LocalScale);
            else
            {
                figure.TweenPosition(stand.Position, TurnSeconds).Unscaled();
                figure.TweenScale(stand.LocalScale, TurnSeconds).Unscaled();
            }
        }
        return front;
    }
}
