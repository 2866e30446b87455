/*
 * Plays a hero built from a plain inline template and behaviour tree, and checks what his
 * PlayerFacade makes of taps, shots, throws, searches and changes to his vitals. PutHimIn swaps
 * the corridor's hero for this one and sets a decoy on his left. Tests mostly broadcast a
 * notification through Tell, which then steps the game so that the tree can take the command up.
 * Results are read from the decoy's hits, the figures, the bag or the tree's variables. Arm has to
 * come before Attack where a weapon is wanted.
 */
using System.Text;
using KeepTheLamp.Engine.Trees;
using KeepTheLamp.Tests.Actors;

namespace KeepTheLamp.Tests.Unused;

public sealed class PlayerFacadeTests : CorridorTest
{
    /// <summary>
    /// The BehaviorTree is empty here because PutHimIn fills it after the copy. hitNumPlayPosPH
    /// refers to the child throwPH by name, so the two must be renamed together.
    /// </summary>
    private const string Template = """
        <Object name="Plain" tag="GoodGuy" layer="Actor">
          <Body canTurn="false"/>
          <BoxCollider size="0.8,1.8" offset="0,0.8" friction="0"/>
          <PlayerFacade FollowNodePrefab="Prefab/Actor/Parts/PlayerFollowNode" hitNumPlayPosPH="throwPH">
            <figures moveSpeedX="4" originalFaceTo="RIGHT"/>
          </PlayerFacade>
          <BehaviorTree/>
          <Animator machine="Animation/Actors/Hero"/>
          <BDAnimationEventProxy/>
          <SoundFxAnimatorProxy/>
          <Use template="Prefab/Actor/Looks/Player0"/>
          <Object name="weapon_rig" position="0,1.2"/>
          <Object name="searchsmoke"/>
          <Object name="throwPH" position="0.3,1.5"/>
        </Object>
        """;

    /// <summary>
    /// Each round pops a command into $aim, $place, $range and $item, and the Sel picks a branch by
    /// its type, with the short Wait as the last choice. The inner Until leaves its branch when
    /// newCommandArriveTrigger is set, so a new command can cut a walk short.
    /// </summary>
    private const string Tree = """
        <Tree>
          <Loop>
            <PopActorCommand aimTarget="$aim" aimPosV2="$place" localRangeVariable="$range" itemPrefab="$item"/>
            <Until>
              <IsTrigger trigger="$newCommandArriveTrigger"/>
              <Sel>
                <Seq>
                  <IsActorCommand type="MOVE_ATTACK"/>
                  <Until><IsTargetInRange vo="$vo" target="$aim" rangeType="ATTACK_RANGE"/><KeepMoveActor vo="$vo" target="$aim"/></Until>
                  <AimAttackUntilCoolDown/>
                  <AnimationTrigger trigger="playAttackTrigger"/>
                  <SendEventBD eventKey="ATTACK_TARGET" argument1="$aim"/>
                </Seq>
                <Seq>
                  <IsActorCommand type="MOVE_EXPLORE"/>
                  <SendEventBD eventKey="ENTER_SEARCH_COMMAND" argument1="$aim"/>
                  <Wait seconds="0.5"/>
                  <SendEventBD eventKey="SEARCH_COMMAND_QUIT"/>
                </Seq>
                <Seq><IsActorCommand type="THROW_ITEM"/><SendEventBD eventKey="THROW_ITEM" argument1="$item"/></Seq>
                <Seq><IsActorCommand type="MOVE"/><KeepMoveActor vo="$vo" aimType="POS" targetPosV2="$place"/></Seq>
                <Wait seconds="0.05"/>
              </Sel>
            </Until>
          </Loop>
        </Tree>
        """;

    private PlayerFacade player;
    private Decoy enemy;

    /// <summary>
    /// Read from the tree at every use, so a command kept in a local can be compared with the one
    /// that is current later.
    /// </summary>
    private ActorCommand? Command => player.Tree.GetVariable<ActorCommand>(PlainVariables.currentCommand);

    [SetUp]
    public void PutHimIn()
    {
        hero.SceneObject.Destroy();
        // At x = -4, while the figure's originalFaceTo is RIGHT, so an attack has to go against
        // the way he is drawn.
        enemy = Decoy.Make(new Vector2(-4, 0), GlobalConfig.TAG_BAD_GUY);
        player = ObjectReader.ReadTemplate("Plain", Template).Copy<PlayerFacade>();
        // Has to be set before the first step, or the hero would start with an empty tree.
        player.Tree.tree = TreeReader.Read("Plain", Encoding.UTF8.GetBytes(Tree));
        game.Step(0.2f);
    }

    [Test]
    public void A_shot_to_the_left_hits_and_costs_a_round_and_wear()
    {
        var gun = Arm(Goods.Pistol, rounds: 5);
        var (meta, wear) = (MetaWeaponInfo.Of(Goods.Pistol)!, gun.durability);
        // Chances of 2 lie above certainty, so the shot both hits and is critical whatever is
        // drawn.
        SetChances(meta, toHit: 2, critical: 2);
        Attack();

        // A critical hit does one and a half times the attack value, so 20 would give 30. The list
        // has one entry, so a second shot within the two seconds would fail too.
        Assert.That(enemy.Hits.Select(hit => hit.Damage), Is.EqualTo([meta.attackValue * 3 / 2]));
        Assert.That(
            (player.figures.bulletNum, Current.Player.GetOwnItemNumByMetaId(meta.bulletMetaID), gun.durability),
                Is.EqualTo((4, 4, wear - 1)));
    }

    [Test]
    public void The_shot_that_breaks_the_gun_costs_its_round_and_leaves_him_his_fists()
    {
        // One point of durability is left, so the first shot uses it up.
        Arm(Goods.Pistol, rounds: 5).durability = 1;
        Attack();

        Assert.That(Current.Player.GetOwnItemNumByMetaId(ItemIds.PistolRounds), Is.EqualTo(4));
        // An index of -1 means that no weapon is selected, and the bullet count changes to the
        // value for weapons without bullets.
        Assert.That((Current.Player.selectWeaponIndex, player.figures.bulletNum), Is.EqualTo((-1, ActorAttributeData.NeedsNoBullets)));
        Assert.That(player.WeaponRig.Children.Where(held => held.IsActive), Is.Empty);
    }

    [TestCase(50, ExpectedResult = true)]
    [TestCase(0, ExpectedResult = false)]
    public bool He_walks_up_and_strikes_but_misses_without_stamina(int stamina)
    {
        Arm(ItemIds.FryingPan);
        // With stamina a hit is certain. Without it the chance is 0.4, which alone would sometimes
        // hit, so the case relies on the lack of stamina to take away the rest.
        SetChances(MetaWeaponInfo.Of(ItemIds.FryingPan)!, toHit: stamina > 0 ? 2 : 0.4f, critical: 0);
        Current.Vitals.currentEnergy = stamina;
        Attack();
        // A miss still reaches the decoy as a hit with damage 0, so Single holds in both cases.
        return enemy.Hits.Single().Damage > 0;
    }

    [Test]
    public void After_a_throw_he_walks_on_to_where_the_floor_was_tapped()
    {
        new SceneObject("Main Camera").AddComponent<Camera>().size = 8;
        game.TapScene(new Vector2(-9, 3));
        game.Step(0.1f);
        var walk = Command!;
        var grenades = Yard.KeepAtHand(ItemIds.Grenade, 2);
        Tell(NotifyConfig.GAME_TAP_UI_ITEM_ICON, 0, 0.2f);

        // One of two grenades is gone, and the walk from before the throw is the current command
        // again.
        Assert.That((grenades.num, walk.type, Command), Is.EqualTo((1, ActorCommand.TYPE.MOVE, walk)));
        Assert.That(game.Find<Body>(ItemIds.Grenade).Velocity.X, Is.Negative);
    }

    [Test]
    public void The_weapon_that_he_holds_is_not_taken_up_again()
    {
        Arm(Goods.Pistol);
        // Sent without Tell, so no step runs in which the tree could use up the trigger before it
        // is read.
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_TAP_UI_WEAPON_ICON, 0);
        Assert.That(player.Tree.GetVariable<bool>(PlainVariables.newCommandArriveTrigger), Is.False);
    }

    [Test]
    public void The_game_hears_when_he_begins_and_ends_a_search()
    {
        var chest = new SceneObject("Chest").AddComponent<Chest>().SceneObject;
        // Takes the chest for the beginning and null for the end, so one list shows both notices
        // and their order.
        var heard = new List<SceneObject?>();
        QuillBoxFacade.NOTIFY.AddListener<SceneObject>(NotifyConfig.PLAYER_ENTER_SEARCH_COMMAND, heard.Add);
        QuillBoxFacade.NOTIFY.AddListener(NotifyConfig.PLAYER_QUIT_SEARCH_COMMAND, () => heard.Add(null));
        player.OnReceiveSearchAnimationEvent(1);
        // One second outlasts the tree's wait of 0.5 seconds, so the search ends within this step.
        Tell(NotifyConfig.GAME_TAP_ON_EXPLORE_ITEM, chest, 1);

        Assert.That(heard, Is.EqualTo([chest, null]));
        Assert.That(player.SearchSmoke.IsActive, Is.False);
    }

    [Test]
    public void What_he_gains_is_shown_one_after_the_other_and_what_he_loses_is_not()
    {
        var shown = new List<(string Text, float Delay)>();
        // Lowers both values before the listener is added, which leaves room for the gains and
        // keeps this loss out of the list.
        Change(blood: -10, hunger: -10);
        // Keeps the text from the plus sign on. A text without one would give index -1 and throw,
        // so a loss that was shown would not pass unnoticed.
        DelegateMgr.Instance.playTextEffect.Add((text, _, delay) => shown.Add((text[text.IndexOf('+')..], delay)));
        Change(blood: 5, hunger: 3);
        Change(blood: -1, hunger: 0);
        Assert.That(shown, Is.EqualTo([("+5</color>", 0f), ("+3</color>", 0.8f)]));

        static void Change(int blood, int hunger)
        {
            // Both values change before the single broadcast, so one notice has to yield two
            // texts, the second 0.8 seconds after the first.
            Current.Vitals.currentBlood += blood;
            Current.Vitals.currentHungry += hunger;
            QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_VO_PROPERTY_CHANGE);
        }
    }

    [Test]
    public void Once_he_is_dead_a_tap_uses_nothing_up()
    {
        var grenades = Yard.KeepAtHand(ItemIds.Grenade, 2);
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.IN_GAME_NOTIFY_PLAYER_DIED);
        // Lets the death take effect. After it the destroyed player compares as null, and the tap
        // finds nobody to throw.
        game.Step();
        Tell(NotifyConfig.GAME_TAP_UI_ITEM_ICON, 0, 0.2f);
        Assert.That((player == null, grenades.num), Is.EqualTo((true, 2)));
    }

    /// <summary>
    /// The weapon's values are shared by later tests, so the old ones are put back at reset. What
    /// goes into missRate acts as the chance to hit: 2 makes a hit certain.
    /// </summary>
    private static void SetChances(MetaWeaponInfo weapon, float toHit, float critical)
    {
        var before = (weapon.missRate, weapon.criticalRate);
        World.AtReset(() => (weapon.missRate, weapon.criticalRate) = before);
        (weapon.missRate, weapon.criticalRate) = (toHit, critical);
    }

    /// <summary>
    /// Packs the weapon into slot 0 and taps icon 0, then gives him 0.3 seconds to take it up. The
    /// returned item is the one in the bag, so a test can read or set its durability.
    /// </summary>
    private ItemVo Arm(string weapon, int rounds = 0)
    {
        var item = Yard.Pack(weapon, 0, rounds);
        Tell(NotifyConfig.GAME_TAP_UI_WEAPON_ICON, 0, 0.3f);
        return item;
    }

    private void Attack() => Tell(NotifyConfig.GAME_TAP_ON_ENEMEY, enemy.SceneObject, 2);

    private void Tell<T>(string news, T about, float thenSeconds)
    {
        QuillBoxFacade.NOTIFY.Broadcast(news, about);
        game.Step(thenSeconds);
    }

    private sealed class Chest : Component, IInteractiveable
    {
        public float InteractiveRange => 1;

        public bool IsPlayUseInteractiveItemAnimation => true;

        public void Interactive(SceneObject user) { }
    }
}
