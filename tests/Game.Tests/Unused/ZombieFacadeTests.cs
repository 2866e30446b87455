/*
 * Runs a zombie built from an inline template and a short tree, and checks how its ZombieFacade is
 * roused, bites, flinches and is remembered by the building. Make builds it, and a test then calls
 * FirstTimeCreate for a new zombie or ReCreateByVo for a recorded one, while those that belong to
 * a room only need a step. Hit wounds it in the hero's name, and the building's two lists show
 * which records are kept.
 */
using System.Text;
using KeepTheLamp.Engine.Trees;
using KeepTheLamp.Tests.Actors;

namespace KeepTheLamp.Tests.Unused;

public sealed class ZombieFacadeTests : CorridorTest
{
    /// <summary>
    /// Head is both the alert root and the place for hit numbers, so the alert mark turns up as its
    /// child. Make fills the empty BehaviorTree.
    /// </summary>
    private const string Template = """
        <Object name="Plain" tag="BadGuy" layer="Actor">
          <Body canTurn="false"/>
          <BoxCollider size="1,2" offset="0,0.9" friction="0"/>
          <ZombieFacade metaID="Z001" prefabID="Plain" FollowNodePrefab="Prefab/Actor/Parts/ZombieFollowNode" hitNumPlayPosPH="Head"
                        AlertPerfab="Prefab/FX/Alert/AlertMark" alertRoot="Head">
            <figures attackRange="1.5" moveSpeedX="2"/>
          </ZombieFacade>
          <BehaviorTree/>
          <Object name="Head" position="0,2.2"/>
        </Object>
        """;

    /// <summary>
    /// Has no Loop, so it runs down once: hold until the target is within 20 on either side, show
    /// the alert, walk up and bite a single time.
    /// </summary>
    private const string Tree = """
        <Tree>
          <Until><IsTargetInRange vo="$vo" target="$aimTarget" localRangeVariable="20" isBothDirection="true"/><Hold/></Until>
          <SendEventBD eventKey="PLAY_ALERT_EFFECT"/>
          <Until><IsTargetInRange vo="$vo" target="$aimTarget" rangeType="ATTACK_RANGE"/><KeepMoveActor vo="$vo" target="$aimTarget"/></Until>
          <SendEventBD eventKey="ATTACK_TARGET" argument1="$aimTarget"/>
        </Tree>
        """;

    [Test]
    public void Whoever_wounds_it_is_chased_and_bitten()
    {
        var zombie = Make();
        zombie.FirstTimeCreate();
        // Damage 0 is a miss and must not give the zombie a target.
        Hit(zombie, 0);
        game.Step(3);
        Assert.That(hero.Hits, Is.Empty, "a miss doesn't rouse it");

        Hit(zombie, 3);
        game.Step(0.1f);
        Assert.That(zombie.alertRoot.SceneObject.Children, Has.Count.EqualTo(1));
        game.Step(3);

        // The attack times the difficulty's factor, rounded up: 7 times 1.5 is 10.5 and gives 11.
        var bite = (int)MathF.Ceiling(zombie.meta.attack * MetaDifficultyConfig.instance.CurDiffInfo.Zombit_Attack);
        Assert.That(hero.Hits.Select(hit => hit.Damage), Is.EqualTo([bite]));
        Assert.That(zombie.vo!.maxBlood - zombie.vo.blood, Is.EqualTo(3));
    }

    [Test]
    public void Now_and_then_a_hit_makes_it_flinch()
    {
        const int hits = 300;
        var zombie = Make();
        zombie.FirstTimeCreate();
        // One more than the 300 hits of one point each, so it outlives them all.
        zombie.vo!.blood = hits + 1;
        var (tree, flinches) = (zombie.GetComponent<BehaviorTree>()!, 0);
        for (var i = 0; i < hits; i++)
        {
            // Cleared before each hit, and no step runs in between, so the trigger read below
            // comes from this hit alone.
            tree.SetVariable(PlainVariables.playBeatenEffectTrigger, false);
            Hit(zombie, 1);
            if (tree.GetVariable<bool>(PlainVariables.playBeatenEffectTrigger)) flinches++;
        }
        // A whole percentage, so 46 flinches in 300 count as 15. Since chance decides, it may be
        // 15 points off, but never zero.
        Assert.That(100 * flinches / hits, Is.Positive.And.EqualTo(GameValueConfig.Instance.GetZombieBeatenPercent()).Within(15));
    }

    [Test]
    public void It_comes_back_where_it_was_left_until_it_is_killed()
    {
        var zombie = Make();
        zombie.FirstTimeCreate();
        zombie.Transform.Position = new Vector2(9, 0);
        // The zombie's place goes into its record on this notice, so it has to come before the
        // object is destroyed.
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAME_SCENE_QUIT);
        zombie.SceneObject.Destroy();

        var again = Make();
        again.ReCreateByVo(building.allActiveCreateStuffList.Single());
        Assert.That(again.Transform.Position.X, Is.EqualTo(9).Within(0.01));
        Hit(again, HitInfoData.ScriptedKill);
        game.Step();

        Assert.That(again == null);
        Assert.That(building.allActiveCreateStuffList, Is.Empty);
    }

    [Test]
    public void Of_those_that_come_with_a_room_the_killed_one_stays_away()
    {
        var room = new SceneObject("Room").AddComponent<SceneActiveCreateStuffBasic>();
        room.FirstTimeCreate();
        var first = Visit();
        // One is killed and the other merely destroyed, as when a scene is left. Only the kill may
        // keep a zombie away.
        Hit(first[0], HitInfoData.ScriptedKill);
        first[1].SceneObject.Destroy();

        Assert.That(Visit().Select(zombie => zombie != null), Is.EqualTo([false, true]));
        // Both records stay, the killed one's too. Their UIDs join the room's UID and the marker,
        // which lets a second visit find them again.
        Assert.That(building.allPassiveCreateStuffList.Select(record => record.UID),
            Is.EqualTo([room.GetUID() + "_A", room.GetUID() + "_B"]));

        ZombieFacade[] Visit()
        {
            ZombieFacade[] both = [Make(room.SceneObject, "A"), Make(room.SceneObject, "B")];
            game.Step(0.1f);
            return both;
        }
    }

    /// <summary>
    /// A zombie with a room counts as one that comes with it. The marker and the tree are set
    /// before the first step, so they are in place when it starts.
    /// </summary>
    private static ZombieFacade Make(SceneObject? room = null, string marker = "")
    {
        var zombie = ObjectReader.ReadTemplate("Plain", Template).Copy(room, new Vector2(5, 0)).GetComponent<ZombieFacade>()!;
        (zombie.isPreRoomZombie, zombie.uniqueMarker) = (room != null, marker);
        zombie.GetComponent<BehaviorTree>()!.tree = TreeReader.Read("Plain", Encoding.UTF8.GetBytes(Tree));
        return zombie;
    }

    /// <summary>
    /// Hands the wound over directly, with no weapon or chance involved. The hero as attacker is
    /// whom a roused zombie goes for.
    /// </summary>
    private void Hit(ZombieFacade zombie, int damage) =>
        zombie.OnReceiveHitInfo(new HitInfoData { attacker = hero.SceneObject, attackValue = damage });
}
