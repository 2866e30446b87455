using KeepTheLamp.Tests.AudioFx;

namespace KeepTheLamp.Tests.Actors.People;

public sealed class NpcFightTests : CorridorTest
{
    private static IEnumerable<string> Everybody => MetaNpcConfig.instance.npcList.Select(row => row.npcMetaID);

    private NPCObjectHolder Meet(string id, float x)
    {
        var npc = (NPCObjectHolder)Put(id, x);
        game.Step(0.1f);
        return npc;
    }

    private static void Provoke(NPCObjectHolder npc) =>
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.CONFIRM_TO_ATTACK_NPC, (NPCActorVo)npc.vo!);

    [Test]
    public void Everybody_fights_the_dead_and_leaves_a_body_with_their_own_things()
    {
        hero.Transform.Position = new Vector2(0, Upstairs);
        foreach (var id in Everybody)
        {
            var (npc, zombie) = (Meet(id, 0), Put(ActorIds.Neighbour, -3));
            game.Step(0.1f);
            game.WaitUntil(() => zombie.vo!.blood < zombie.vo.maxBlood, $"A hit by {id}", seconds: 10);
            zombie.HandleDieFinish();

            Current.Run.npcDeadNum = 0;
            Strike(npc, 9999);
            game.WaitUntil(() => npc == null, $"The end of {id}", seconds: 3);
            var body = SceneObject.FindAll<SceneZombieDiedChest>().Single();
            Assert.That(body.metaID, Is.EqualTo(id));
            body.SceneObject.Destroy();
        }
    }

    [TestCase(ActorIds.Dough)]
    [TestCase(ActorIds.CaptainParking)]
    public void A_friend_leaves_the_hero_alone_until_he_asks_for_a_fight(string id)
    {
        var (npc, bystander) = (Meet(id, 3), Meet(ActorIds.Crane, 30));
        game.Step(3);
        Assert.That(hero.Hits, Is.Empty);

        Provoke(npc);
        game.WaitUntil(() => hero.Hits.Any(hit => hit.Damage > 0), "A hit", seconds: 10);
        Assert.That(hero.LastHit!.weaponId, Is.EqualTo(npc.weaponMeta.Name), "The hero hears what hit him");
        Assert.That(npc.tipsBar.msgTF.text, Is.Not.Empty);
        Assert.That(bystander.IsHostile, Is.False);
    }

    [Test]
    public void Her_weapon_sounds_as_in_the_heros_hands_and_a_bite_as_on_his_skin()
    {
        using var ears = new Ears();
        var (npc, zombie) = (Meet(ActorIds.Pedlar, 0), Put(ActorIds.Neighbour, 3));
        game.WaitUntil(() => ears.Heard.Contains("Weapon_NailGun"), "Her nail gun", seconds: 5);

        ears.Heard.Clear();
        npc.OnReceiveHitInfo(new HitInfoData { attacker = zombie.SceneObject, attackValue = 1 });
        Assert.That(ears.Heard, Has.Member(nameof(SoundManger.FX.Beaten_01)));
    }

    [Test]
    public void A_friend_who_is_hit_from_afar_turns_on_the_attacker_and_not_on_the_hero()
    {
        var (npc, zombie) = (Meet(ActorIds.Dough, 20), Put(ActorIds.Neighbour, 28));
        game.Step(0.1f);
        npc.OnReceiveHitInfo(new HitInfoData { attacker = zombie.SceneObject, attackValue = 1 });
        game.Step(0.5f);

        Assert.That(npc.CurrentCommand!.aimTarget, Is.EqualTo(zombie.SceneObject));
    }

    [Test]
    public void After_two_deaths_everybody_but_Little_Wei_is_an_enemy()
    {
        var player = Current.Player;
        Strike(Meet(ActorIds.Dough, 20), 9999);
        Assert.That((Meet(ActorIds.Crane, 40).IsHostile, player.HasBuff(GlobalConfig.BUFF_NPC_KILLER)), Is.EqualTo((false, false)));

        Strike(Meet(ActorIds.HalfFare, 20), 9999);
        Assert.That((Meet(ActorIds.Encore, 60).IsHostile, player.HasBuff(GlobalConfig.BUFF_NPC_KILLER)), Is.EqualTo((true, true)));
        Assert.That(Meet(ActorIds.LittleWei, 80).IsHostile, Is.False);
    }

    [TestCase(ActorIds.Jangle, Goods.RunwayKey)]
    [TestCase(ActorIds.MrsHem, Goods.Windsock)]
    public void A_part_for_the_airport_is_dropped_before_its_keeper_has_fallen(string id, string part)
    {
        Strike(Meet(id, 20), 9999);
        game.Step(0.2f);

        Assert.That(SceneObject.FindAll<ActiveSceneMissionItem>().Select(item => item.metaID), Is.EqualTo(new[] { part }));
    }
}
