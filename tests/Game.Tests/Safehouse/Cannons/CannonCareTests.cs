/*
 * Tests what happens to a cannon that is already standing: loading, repair, the limit on its
 * attackers, and how its panel and its marker at the edge of the screen call for help. Tests put
 * up a cannon, change its shells or strike it, and read the result at once or after a step of the
 * game. Give hands over an item the way the hero carries it, through the first entry of the
 * pick-up list, and reports what is left.
 */
namespace KeepTheLamp.Tests.Safehouse.Cannons;

public sealed class CannonCareTests : FiringRange
{
    private static DFPickUpItemData Arms => DFGameMgr.Instance.pickUpList[0];

    private static CannonInfoItem Panel => SceneObject.FindAll<CannonInfoItem>().Single();

    /// <summary>
    /// With one shell missing, three boxes of a foreign kind all come back, and of three of its own
    /// two come back.
    /// </summary>
    [Test]
    public void It_takes_only_the_shells_that_it_lacks_and_only_its_own()
    {
        var cannon = Put(CannonIds.FullStop);
        cannon.Bullet--;

        Assert.That(Give(cannon, Goods.BoxOfHail, 3), Is.EqualTo(3));
        Assert.That(Give(cannon, cannon.weaponCfg.Bullet, 3), Is.EqualTo(2));
        Assert.That(cannon.BulletShare, Is.EqualTo(1));
    }

    [Test]
    public void A_wreck_is_whole_again_with_its_last_spare_part()
    {
        var cannon = Put(CannonIds.FullStop);
        var (first, second) = (cannon.weaponCfg.repair_item[0], cannon.weaponCfg.repair_item[1]);
        Strike(cannon, 1);
        // One point of damage does not make it a wreck, so the part stays in the hero's hands.
        Assert.That(Give(cannon, first.id, 1), Is.EqualTo(1), "A scratch needs no parts");

        Strike(cannon, 9999);
        Give(cannon, first.id, 1);
        // It takes only as many of the second part as it needs. As most of the first may still be
        // lacking, it remains a wreck with no health and its collider off.
        Assert.That(Give(cannon, second.id, 99), Is.EqualTo(99 - second.count));
        Assert.That((cannon.Hp, cannon.box.enabled, cannon.broken.IsActive), Is.EqualTo((0, false, true)));

        // One of the first part was handed in before, so exactly one of the full number is left
        // over. That last part restores all its health at once and sets the count of parts back to
        // zero for the next time.
        Assert.That(Give(cannon, first.id, first.count), Is.EqualTo(1));
        Assert.That((cannon.HealthShare, cannon.box.enabled, cannon.broken.IsActive), Is.EqualTo((1f, true, false)));
        Assert.That(cannon.HandedIn(first.id), Is.Zero);
    }

    [Test]
    public void Only_so_many_go_for_it_until_one_of_them_falls()
    {
        var cannon = Put(CannonIds.NewYear);
        cannon.AttackerList.UnionWith([1, 2]);
        // Two attackers fill the cannon. One that is already among them may go on, while a third
        // must wait until the death of number 1 is announced.
        Assert.That((cannon.CanAddAttacker(2), cannon.CanAddAttacker(3)), Is.EqualTo((true, false)));

        DelegateMgr.Instance.dFZombieDie.Send(1);
        Assert.That(cannon.CanAddAttacker(3));
    }

    [Test]
    public void Its_panel_asks_for_shells_and_before_all_for_parts()
    {
        var cannon = Put(CannonIds.FullStop);
        Assert.That(Calls(), Is.EqualTo((false, false)));
        cannon.Bullet = 1;
        Assert.That(Calls(), Is.EqualTo((true, false)));
        Strike(cannon, cannon.Hp / 2);
        // The shells are still low, but the call for parts takes the place of the call for shells;
        // the two are never expected together.
        Assert.That(Calls(), Is.EqualTo((false, true)));

        static (bool Shells, bool Parts) Calls() => (Panel.bulletDetail.IsActive, Panel.needSimple.IsActive);
    }

    [Test]
    public void Out_of_sight_it_has_a_marker_that_points_at_it_and_glows_when_it_runs_low()
    {
        var (cannon, marker) = (Put(CannonIds.FullStop), PutMarkers());
        Assert.That(marker.root.IsActive, Is.False);

        var camera = Camera.Main!;
        // Moves the camera so that its left edge lies half a unit to the left of the cannon, which
        // puts the cannon just inside the picture.
        camera.Transform.Position += new Vector2(cannon.Transform.Position.X - 0.5f - camera.View.Min.X, 0);
        game.Step();
        Assert.That(marker.root.IsActive, "The cannon can still be seen, but not its call for shells.");

        // Now the cannon is far out of the picture. Only its own marker may show, with an arrow
        // turned by about 90 degrees, and without a glow as long as there are shells enough.
        camera.Transform.Position = new Vector2(40, 0);
        game.Step();
        Assert.That(SceneObject.FindAll<WeaponNotifyView>().Where(other => other.root.IsActive), Is.EqualTo(new[] { marker }));
        Assert.That(marker.arrow.Transform.LocalAngle, Is.EqualTo(90).Within(20));
        Assert.That(marker.effect.IsActive, Is.False);

        // A third of the shells counts as low and glows in one colour; none at all changes it to
        // the alarm colour.
        cannon.Bullet = cannon.weaponInfo.maxBullet / 3;
        Assert.That((marker.effect.IsActive, marker.effect.color), Is.EqualTo((true, marker.lowColor)));
        cannon.Bullet = 0;
        Assert.That(marker.effect.color, Is.EqualTo(marker.alarmColor));
    }

    [Test]
    public void That_it_is_broken_is_said_once_until_it_has_been_repaired()
    {
        var cannon = Put(CannonIds.FullStop);
        PutMarkers();

        Assert.That(IsSaidAfterBlow());
        Assert.That(IsSaidAfterBlow(), Is.False);
        // Hands in each part in its full number, which ends the wreck and lets the next break be
        // announced again.
        foreach (var part in cannon.weaponCfg.repair_item) Give(cannon, part.id, part.count);
        Assert.That(IsSaidAfterBlow());

        bool IsSaidAfterBlow()
        {
            // Six seconds let an earlier message vanish, so a label found after the blow can only
            // come from that blow.
            game.Step(6);
            Strike(cannon, 9999);
            game.Step(0.3f);
            return SceneObject.FindAll<Text>().Exists(label => label.IsActive && label.text.StartsWith("Cannon broken"));
        }
    }

    /// <returns>How many of the item the hero still carries.</returns>
    private static int Give(SceneWeaponStuff cannon, string item, int count)
    {
        (Arms.metaID, Arms.count) = (item, count);
        // The cannon gets the same item and number that were just put into the hero's hands, and
        // what it takes is subtracted there, which is why the rest can be read from Arms.
        cannon.UpdateWeaponByItem(item, count);
        return Arms.count;
    }

    /// <summary>
    /// Call it after the cannon has been put up. The step lets the copied markers start before the
    /// tests look at the first one.
    /// </summary>
    private WeaponNotifyView PutMarkers()
    {
        var markers = Resources.Load<ObjectTemplate>("Prefab/GUI/SceneUI/CannonMarkers")!.Copy(UIRoot.Layer("HUDRoot"));
        game.Step();
        return markers.Find("1")!.GetComponent<WeaponNotifyView>()!;
    }
}
