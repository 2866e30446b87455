namespace KeepTheLamp;

/// <summary>The turntable with the three heroes in the hero screen. Light falls on the one in front.</summary>
public sealed class ChangeRoleReveal : RevealStage
{
    private const float TurnSeconds = 0.3f;

    /// <summary>Turns the scale of a hero into the drawing order, so that the larger ones are in front.</summary>
    private const float OrderByScale = 30;

    private static readonly Vector2 place = new(-1000, -100);
    private static readonly Color shade = Color.Parse("#a9aecb");

    public Transform charactorParent;

    /// <summary>The three places: in front, to the right, to the left.</summary>
    public Transform[] positions = [];

    private WeaponRevealCharactor[] figures = [];
    private int front;

    public static ChangeRoleReveal Create(Image shownIn) => Build<ChangeRoleReveal>("Prefab/Other/ChangeRoleReveal", place, shownIn);

    /// <summary>Puts weapon and clothes on the hero in front. The others stay as they are, so that all can be told apart.</summary>
    public void SetRoleEquip(string? weaponID, int reformLv, string? hatID, string? bodyID, string? bagID)
    {
        figures[front].SetCloth(hatID, bodyID, bagID);
        figures[front].SetWeaponOld(weaponID, reformLv);
    }

    public void SetCurrentRole(int charactorID) => TurnTo(charactorID, isAtOnce: true);

    /// <returns>The number of the hero who is in front now.</returns>
    public int MoveRight() => TurnTo(front - 1, isAtOnce: false);

    /// <inheritdoc cref="MoveRight"/>
    public int MoveLeft() => TurnTo(front + 1, isAtOnce: false);

    protected override void OnCreate() =>
        figures = [.. Enumerable.Range(0, Heroes.Count).Select(hero => WeaponRevealCharactor.Create(hero, charactorParent))];

    private static int Around(int index) => (index + Heroes.Count) % Heroes.Count;

    private int TurnTo(int charactorID, bool isAtOnce)
    {
        front = Around(charactorID);
        foreach (var hero in figures)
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
