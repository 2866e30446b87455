namespace KeepTheLamp.Tests.Actors.Weapons;

public sealed class WeaponTests : LoggedInTest
{
    private const float Frame = 1 / 60f;

    public static IEnumerable<string> SurvivalWeapons =>
        MetaItemConfig.instance.itemList.Where(item => item.isHaveDurability).Select(item => item.ID);

    [Test]
    public void Every_weapon_of_the_survival_game_kills_at_its_pace_and_is_used_up()
    {
        var yard = new Yard(game);
        var attacks = Attacks();
        foreach (var id in SurvivalWeapons)
        {
            game.Press(Key.Digit1);
            Yard.Player.property.Refill();
            var (item, meta) = (yard.Arm(id), MetaWeaponInfo.Of(id)!);
            var (wear, rounds) = (item.durability, Rounds(meta));
            var zombie = yard.Put(Yard.X + meta.attackRange * 0.7f, blood: 5 * meta.attackValue);
            var needsPresses = meta.isShootBullet && Yard.Hero.Weapon.BurstShots == 0;
            attacks.Clear();

            game.Hold(Key.Space);
            game.WaitUntil(() =>
            {
                if (needsPresses && Tools.Instance.CheckIsAttackFinish()) PressAgain();
                return zombie.IsDead();
            }, $"Death by {id}", seconds: 40);
            game.Release(Key.Space);
            zombie.SceneObject.Destroy();
            game.Step(0.5f);

            Assert.That(Gaps(attacks), Is.Not.Empty.And.All.InRange(meta.coolDown - 0.001, meta.coolDown + Frame + 0.001), id);
            Assert.That(wear - item.durability, Is.EqualTo(id is Goods.StreetLamp or Goods.NoonBell ? 0 : attacks.Count), id);
            Assert.That(rounds - Rounds(meta), Is.EqualTo(meta.isShootBullet ? attacks.Count : 0), id);
        }
    }

    [Test]
    public void A_weapon_does_the_damage_that_its_card_tells([Values] EDifficulty difficulty)
    {
        const int healthy = 500;
        MetaDifficultyConfig.instance.CurSelectDiff = difficulty;
        var yard = new Yard(game);
        (Yard.Player.property.baseAttackPercent, Yard.Player.UpAttackValue) = (110, 4);
        yard.Arm(Goods.Bat);
        var card = UIMgr.Instance.Open<ItemDetailUI>();
        card.SetOldModId(Goods.Bat, 1, reformLv: 0);
        var told = int.Parse(card.attributeList.attrText[0].value.text);
        UIMgr.Instance.CloseAllUI();

        var zombie = yard.Put(Yard.X + 1, blood: healthy);
        game.Hold(Key.Space);
        game.WaitUntil(() => zombie.vo!.blood < healthy, "The first hit");
        Assert.That(healthy - zombie.vo!.blood, Is.EqualTo(told).Or.EqualTo(told * 3 / 2), "the second if it was critical");
    }

    [Test]
    public void Held_fists_keep_their_pace([Values] bool hasTarget)
    {
        const double pace = 0.7;
        var yard = new Yard(game);
        if (hasTarget) yard.Put(1);
        var attacks = Attacks();

        game.Hold(Key.Space);
        game.Step(4);

        Assert.That(Gaps(attacks), Has.Count.GreaterThan(3).And.All.InRange(pace - 0.001, pace + Frame + 0.001));
    }

    [Test]
    public void Every_weapon_of_the_story_mode_fights_a_clicked_enemy_to_the_end()
    {
        const int quick = 2, shortBurst = 8, longBurst = 9;
        var yard = new Yard(game, mode: GlobalConfig.MODE_STORY);
        var attacks = Attacks();
        foreach (var row in WeaponConfig.Instance.weapon)
        {
            BagMgr.Instance.InitData(new Pb.BagResponse { WeaponList = { new Pb.BagEquip { Id = row.ID, Count = 1 } } });
            HeroMgr.Instance.WeaponId = row.ID;
            var zombie = yard.Put(Yard.X + (Yard.X > 0 ? -4 : 4), blood: 5 * Current.Hero.Attack);
            attacks.Clear();
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_ON_ENEMEY, zombie.SceneObject);
            game.WaitUntil(zombie.IsDead, $"Death by weapon {row.ID}", seconds: 40);
            game.Step(1);

            var pace = Math.Max(row.A_SPD, row.Effect switch { quick => 0.4, shortBurst or longBurst => 0.24, _ => 0.64 });
            var weapon = BagMgr.Instance.GetWeaponInfoById(row.ID)!;
            Assert.That(Gaps(attacks), Is.Not.Empty.And.All.InRange(pace - 0.001, pace + Frame + 0.001), row.icon);
            Assert.That(weapon.lastring - weapon.LeftUseTime, Is.EqualTo(row.ID == HeroMgr.BareHands ? 0 : attacks.Count), row.icon);
        }
    }

    [TestCase(Goods.Pistol)]
    [TestCase(Goods.Bat)]
    public void A_press_is_answered_in_the_next_frame(string weapon)
    {
        var yard = new Yard(game);
        yard.Arm(weapon);
        yard.Put(1.2f);
        var pressed = Time.FrameCount;
        game.Hold(Key.Space);
        game.WaitUntil(() => Yard.Hero.animator.StateName == "Attack");

        Assert.That(Time.FrameCount - pressed, Is.AtMost(1));
    }

    [TestCase(Goods.Bat, 1.2f, ExpectedResult = 1, TestName = "A bat hits one")]
    [TestCase(Goods.Sledgehammer, 1.2f, ExpectedResult = 5, TestName = "A sledgehammer hits all around its target")]
    [TestCase(Goods.DoubleDoors, 3, ExpectedResult = 3, TestName = "Shot hits three")]
    [TestCase(Goods.RocketLauncher, 5, ExpectedResult = 5, TestName = "A rocket hits all around its target")]
    public int One_attack_into_a_crowd_hits_nobody_twice(string weapon, float distance)
    {
        var yard = new Yard(game);
        yard.Arm(weapon);
        var crowd = Enumerable.Range(0, 5).Select(i => yard.Put(distance + i * 0.2f)).ToList();
        (Yard.Hero.CurrentCommand!.weaponMeta!.missRate, Yard.Hero.CurrentCommand.weaponMeta.criticalRate) = (1, 0);
        game.Press(Key.Space);
        // Stops at the first wound. Later the fire that a rocket leaves would hurt the zombies further.
        game.WaitUntil(() => crowd.Exists(zombie => zombie.vo!.blood < zombie.vo.maxBlood));

        var losses = crowd.Select(zombie => zombie.vo!.maxBlood - zombie.vo.blood).Where(loss => loss > 0).ToList();
        Assert.That(losses, Is.All.EqualTo(MetaWeaponInfo.Of(weapon)!.attackValue));
        return losses.Count;
    }

    [Test]
    public void An_automatic_gun_fires_at_the_air_until_it_is_empty_and_its_shells_go()
    {
        var item = new Yard(game).Arm(Goods.SewingMachine, rounds: 6);
        var wear = item.durability;
        game.Hold(Key.Space);
        game.Step(10);

        Assert.That((wear - item.durability, Rounds(MetaWeaponInfo.Of(Goods.SewingMachine)!)), Is.EqualTo((6, 0)));
        Assert.That(SceneObject.FindAll<SelfDestoryable>(), Is.Empty);
        Assert.That(SceneObject.FindAll<GunBullet>(), Is.Empty);
    }

    [Test]
    public void A_wall_stops_a_rocket_and_hides_who_is_behind_it([Values(0.6f, 3f)] float toWall)
    {
        var yard = new Yard(game);
        var launcher = yard.Arm(Goods.RocketLauncher);
        Yard.Hero.Transform.Position = new Vector2(Yard.HalfWidth - toWall, 0);
        var (outside, inside) = (yard.Put(Yard.HalfWidth + 1.6f), yard.Put(Yard.X - 1));
        Yard.Hero.CurrentCommand!.weaponMeta!.missRate = 1;
        var wear = launcher.durability;

        game.Press(Key.Space);
        game.Step(1);

        Assert.That(launcher.durability, Is.EqualTo(wear - 1));
        Assert.That(outside.vo!.blood, Is.EqualTo(outside.vo.maxBlood));
        Assert.That(inside.vo!.blood < inside.vo.maxBlood, Is.EqualTo(toWall < 2));
    }

    [Test]
    public void A_weapon_that_breaks_leaves_him_fighting_on_with_his_fists()
    {
        var yard = new Yard(game);
        yard.Arm(Goods.Bat).durability = 1;
        var zombie = yard.Put(1, blood: 60);
        game.Hold(Key.Space);
        var cry = QuillBoxFacade.I18N.GetText("ActorTips_Broken");
        game.WaitUntil(
            () => Yard.Hero.followNode.GetComponentsBelow<Text>().Exists(said => said.text == cry), "The hero's cry", seconds: 5);
        game.WaitUntil(zombie.IsDead, seconds: 10);

        Assert.That(Yard.Hero.grip, Is.EqualTo(Grip.Kind.Fists));
        Assert.That(Yard.Hero.weaponRigTrans.SceneObject.Children, Is.Empty);
    }

    [Test]
    public void A_change_of_weapon_in_mid_swing_is_not_lost_and_the_old_one_takes_the_wear()
    {
        var yard = new Yard(game);
        var (hammer, pistol) = (yard.Arm(Goods.Sledgehammer), Yard.Pack(Goods.Pistol, slot: 1));
        var (hammerWear, pistolWear) = (hammer.durability, pistol.durability);
        yard.Put(1);
        game.Press(Key.Space);
        game.Press(Key.Digit3);
        Tools.Instance.StopMove();
        game.Step(0.6f);

        Assert.That(Yard.Hero.grip, Is.EqualTo(Grip.Kind.Pistol));
        Assert.That(GameVariable.IsChangeWeaponFinish);
        Assert.That((hammerWear - hammer.durability, pistolWear - pistol.durability), Is.EqualTo((1, 0)));
    }

    private static int Rounds(MetaWeaponInfo weapon) => Yard.Player.GetBagNoDurabilityItemNumByMetaID(weapon.bulletMetaID);

    private static List<double> Gaps(List<double> times) => [.. times.Zip(times.Skip(1), (first, second) => second - first)];

    /// <summary>A list that gets the time of each attack when its clip begins.</summary>
    private static List<double> Attacks() => Yard.Hero.SceneObject.AddComponent<AttackWatch>().Times;

    private void PressAgain()
    {
        game.Release(Key.Space);
        game.Hold(Key.Space);
    }

    private sealed class AttackWatch : Component
    {
        private float progress = float.MaxValue;

        public List<double> Times { get; } = [];

        protected override void OnLateFrame()
        {
            var animator = GetComponent<Animator>()!;
            var now = animator.StateName == "Attack" ? animator.Progress : float.MaxValue;
            if (now < progress) Times.Add(Time.Now);
            progress = now;
        }
    }
}
