using KeepTheLamp.Tests.Actors.Weapons;

namespace KeepTheLamp.Tests.Actors;

/// <summary>
/// Presses keys and clicks at random among zombies. Every few seconds it lets go, and sees whether the hero still obeys.
/// </summary>
public sealed class KeyMasher
{
    public const string Food = Goods.Bread;

    private const float RoundSeconds = 5;
    private const int Zombies = 3;

    private static readonly Key[] keys =
        [Key.A, Key.D, Key.A, Key.D, Key.Space, Key.Space, Key.Q, Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4, Key.Digit5];

    private readonly LoggedInGame game;
    private readonly Yard yard;
    private readonly Random random;
    private readonly HashSet<Key> held = [];
    private readonly string[] weapons = [.. WeaponTests.SurvivalWeapons];

    public KeyMasher(LoggedInGame game, int seed)
    {
        (this.game, yard, random) = (game, new Yard(game), new Random(seed));
        Dice.Seed(seed);
    }

    /// <param name="seconds">How long keys are pressed. The checks take further time.</param>
    public void Play(float seconds)
    {
        for (var round = 0; round < seconds / RoundSeconds; round++)
        {
            Supply();
            for (var end = Time.Now + RoundSeconds; Time.Now < end; game.Step(random.Next(1, 9) / 60f)) Mash();
            foreach (var key in held) game.Release(key);
            held.Clear();
            Check($"Round {round}");
        }
    }

    /// <summary>Gives the hero weapons that are about to break and guns that are about to run out of ammunition.</summary>
    private void Supply()
    {
        for (var slot = 0; slot < Yard.Player.weaponList.Length; slot++)
        {
            if (Yard.Player.weaponList[slot] != null) continue;
            Yard.Pack(weapons[random.Next(weapons.Length)], slot, rounds: random.Next(4)).durability = random.Next(1, 5);
        }
        if (Yard.Player.useableItemList[0] == null) Yard.KeepAtHand(Food, 2);
        Yard.Player.property.currentHungry = Yard.Player.property.maxHungry / 2;
        for (var i = 0; i < Zombies; i++) yard.Put(Math.Clamp(Yard.X + random.Next(-4, 5), -15, 15), blood: 40, isAwake: true);
    }

    private void Mash()
    {
        Yard.Player.property.currentBlood = Yard.Player.property.maxBlood;
        var key = keys[random.Next(keys.Length)];
        if (random.Next(12) == 0) game.TapScene(new Vector2(Yard.X + random.Next(-3, 4), 1));
        else if (held.Add(key)) game.Hold(key);
        else if (held.Remove(key)) game.Release(key);
    }

    private void Check(string round)
    {
        game.RemoveZombies();
        foreach (var body in SceneObject.FindAll<SceneZombieDiedChest>()) body.SceneObject.Destroy();
        QBDialogManger.Instance.Clear();
        game.WaitUntil(() => Yard.Hero.CurrentCommand!.commandType == PlayerCommandArgBD.COMMAND_TYPE.IDEL, $"{round}: rest", seconds: 4);
        Assert.That(GameVariable.IsChangeWeaponFinish && !GameVariable.IsTouchAttackBtn, $"{round}: his hands are free");

        var (start, towardsMiddle) = (Yard.X, Yard.X > 0 ? Key.A : Key.D);
        game.Hold(towardsMiddle);
        game.WaitUntil(() => Math.Abs(Yard.X - start) > 0.5f, $"{round}: a step", seconds: 0.5f);
        game.Release(towardsMiddle);

        game.Press(Key.Digit1);
        var target = yard.Put(Yard.X + Yard.Hero.Facing.X, blood: 1);
        game.Hold(Key.Space);
        game.WaitUntil(target.IsDead, $"{round}: a blow", seconds: 5);
        game.Release(Key.Space);
        target.SceneObject.Destroy();
    }
}
