/*
 * Checks single widgets outside their usual screens: the line for a difference, tabs, a tip and a
 * weapon slot. Show copies a template under the UI root and lets the game make one step, after
 * which a test sets values or taps and reads the widget back. SlotWithWeapon fills the bag before
 * it shows a slot, and ScreenWithTip gives the test a small screen that owns a tip.
 */
namespace KeepTheLamp.Tests.Items;

/// <summary>The small parts of which the screens for gear consist.</summary>
public sealed class SmallWidgetTests : LoggedInTest
{
    private const string Parts = "ServerGame/Prefabs/DialogItem/";

    private static WeaponInfo Weapon => WeaponConfig.Instance.weapon.First(weapon => weapon.level == 5);

    [Test]
    public void A_difference_shows_its_direction_and_none_shows_nothing()
    {
        var line = Show<AttrItem>(Parts + "AttrItem");

        Assert.That(Shown(-12), Is.EqualTo("Down 12"));
        Assert.That(Shown(0), Is.Empty);
        Assert.That(Shown(5), Is.EqualTo("Up 5"));

        string Shown(int change)
        {
            line.SetValue("Attack", change);
            // Only the active number is read, together with the name of its parent. For -12 this
            // gives "Down 12" without a minus sign; for 0 neither number is active and the text is
            // empty.
            var numbers = new[] { line.upValue, line.downValue }.Where(number => number.IsActive);
            return string.Concat(numbers.Select(number => $"{number.SceneObject.Parent!.Name} {number.text}"));
        }
    }

    [Test]
    public void A_tab_shows_its_list_alone_and_stays_chosen_while_the_screen_is_closed()
    {
        // Buttons and lists belong together by their position: Hats with HatList, Coats with
        // CoatList.
        TestGame.StandIn("Tabs", """
            <Object name="Tabs" size="600,300">
              <ListControlView tagBtns="Hats;Coats" listView="HatList;CoatList" btnSprites="Img/Ui/button_grey;Img/Ui/button_amber"/>
              <Use template="Prefab/GUI/Parts/GreyBtn" name="Hats" position="-150,0"/>
              <Use template="Prefab/GUI/Parts/GreyBtn" name="Coats" position="150,0"/>
              <Object name="HatList"/>
              <Object name="CoatList"/>
            </Object>
            """);
        var (tabs, told) = (Show<ListControlView>("Tabs"), 0);
        // Set after Show, so only the two taps are counted. The second tap on the chosen tab is
        // reported as well, while closing and opening the screen is not.
        tabs.Tapped = () => told++;
        Assert.That(ShownList(), Is.EqualTo("HatList"));

        game.Tap("Tabs/Coats");
        game.Tap("Tabs/Coats");
        tabs.SceneObject.SetActive(false);
        tabs.SceneObject.SetActive(true);
        game.Step();

        Assert.That((ShownList(), told), Is.EqualTo(("CoatList", 2)));
        // With the second tab chosen, the pictures match btnSprites in order: the first is for a
        // tab at rest, the second for the chosen one.
        Assert.That(tabs.tagBtns.Select(tab => tab.GetComponent<Image>()!.picture), Is.EqualTo(tabs.btnSprites));

        // Single also proves that the other list is hidden, since it throws when both or none are
        // active.
        string ShownList() => tabs.listView.Single(list => list.IsActive).Name;
    }

    [Test]
    public void A_tip_is_gone_when_its_screen_opens_again()
    {
        var screen = Show<ItemView>(Parts + "ItemView").SceneObject.AddComponent<ScreenWithTip>();
        var tip = screen.Explain(Weapon.ID);
        Assert.That((tip.IsActive, tip.name.text), Is.EqualTo((true, Weapon.name)));

        // Switching the object off and on stands for closing and opening the screen.
        screen.SceneObject.SetActive(false);
        screen.SceneObject.SetActive(true);

        Assert.That(tip.IsActive, Is.False);
    }

    [Test]
    public void A_weapon_slot_takes_its_weapon_in_hand_but_not_during_a_reload()
    {
        game.NewRun().EnterEmptyRoom();
        // The manager and the test must share the same hero, because the animator set below is the
        // one that decides whether a tap is accepted.
        var (slot, hero) = (SlotWithWeapon(), HeroMgr.Instance.HeroEntity = Tools.Instance.GetPlayer()!.SceneObject);
        var animator = hero.GetComponent<Animator>()!;
        var inHand = HeroMgr.Instance.WeaponId;

        animator.SetTrigger("playReloadTrigger");
        game.Step(0.1f);
        game.Tap(slot.icon.SceneObject);
        Assert.That(HeroMgr.Instance.WeaponId, Is.EqualTo(inHand));

        // Leaves the reload. The step of one second gives the animator time to arrive in the idle
        // state before the same tap is tried again.
        animator.SetTrigger(nameof(AnimationConfig.TRIGGER.playIdelTrigger));
        game.Step(1);
        game.Tap(slot.icon.SceneObject);
        Assert.That(HeroMgr.Instance.WeaponId, Is.EqualTo(Weapon.ID));
    }

    [Test]
    public void A_weapon_slot_in_a_picker_only_tells_which_was_tapped()
    {
        var (slot, picked) = (SlotWithWeapon(), 0);
        // With SelectAction set, a tap hands over the ID and leaves the weapon in hand alone.
        slot.SelectAction = id => picked = id;

        game.Tap(slot.icon.SceneObject);

        Assert.That(picked, Is.EqualTo(Weapon.ID));
        Assert.That(HeroMgr.Instance.WeaponId, Is.Not.EqualTo(Weapon.ID));
    }

    /// <summary>
    /// The weapon must be in the bag before the slot gets its Id, so that the slot shows a weapon
    /// the player owns.
    /// </summary>
    private WeaponView SlotWithWeapon()
    {
        BagMgr.Instance.InitData(new Pb.BagResponse { WeaponList = { new Pb.BagEquip { Id = Weapon.ID, Count = 1 } } });
        var slot = Show<WeaponView>(Parts + "WeaponView");
        slot.Id = Weapon.ID;
        return slot;
    }

    private T Show<T>(string template) where T : Component
    {
        // The step lets the new widget run once before a test reads or taps it.
        var widget = Resources.Load<ObjectTemplate>(template)!.Copy<T>(UIMgr.Instance.UIRoot);
        game.Step();
        return widget;
    }

    /// <summary>
    /// Stores the tip in the inherited itemTipsView, so that BaseItemTipsUI handles it when the
    /// screen is closed and opened. It expects an ItemView on the same object, which supplies the
    /// cell that the tip explains.
    /// </summary>
    private sealed class ScreenWithTip : BaseItemTipsUI
    {
        public ItemTipsView Explain(int weapon)
        {
            var cell = GetComponent<ItemView>()!;
            cell.SetItemId(weapon, BagItemType.Weapon, showBagCount: false);
            itemTipsView = Tools.Instance.CreateItemTipsView();
            itemTipsView.SetShowItemView(cell, SceneObject.Rect);
            return itemTipsView;
        }
    }
}
