using KeepTheLamp.Tests.Content;
using Pb;

namespace KeepTheLamp.Tests.Items;

/// <summary>The items that the hero of the story mode uses in a fight.</summary>
public sealed class FightItemTests : PlayedTest
{
    private const int Knife = 2;
    private const int Gun = 12;
    private const int GunOil = 11;
    private const int Tape = 14;
    private const int Bandage = 1;
    private const int Bun = 16;

    private List<int> used;

    [SetUp]
    public void Begin()
    {
        TestTables.SpeakEnglish();
        BagMgr.Instance.InitData(new BagResponse
        {
            ItemList = { new[] { GunOil, Tape, Bandage, Bun }.Select(id => new Pb.BagItem { Id = id, Count = 7 }) },
            WeaponList = { new[] { Knife, Gun }.Select(id => new Pb.BagEquip { Id = id, Count = 1 }) },
        });
        used = [];
        DelegateMgr.Instance.userItem.Add(used.Add);
    }

    [TestCase(1, Tape, 0f, ExpectedResult = "refused", TestName = "Bare hands can't be mended")]
    [TestCase(Knife, GunOil, 0f, ExpectedResult = "refused", TestName = "A knife needs no oil")]
    [TestCase(Gun, GunOil, 0f, ExpectedResult = "used", TestName = "An empty gun does")]
    [TestCase(Knife, Tape, 0.5f, ExpectedResult = "used", TestName = "What fits exactly is used")]
    [TestCase(Knife, Tape, 0.6f, ExpectedResult = "used after a question", TestName = "The player is asked before half of it is wasted")]
    public string Mending(int weapon, int item, float left)
    {
        HeroMgr.Instance.WeaponId = weapon;
        if (BagMgr.Instance.GetWeaponInfoById(weapon) is { } held) held.LeftUseTime = (int)(held.lastring * left);

        var cell = NewCell(item);
        game.Tap(cell.icon.SceneObject);
        if (used.Count > 0) return "used";

        var question = UIMgr.Instance.GetOpen<TipsUI>()!;
        game.Step(0.5f);
        game.Tap(question.comfirmBtn.SceneObject);
        return used.Count > 0 ? "used after a question" : "refused";
    }

    [TestCase(false, ExpectedResult = "5")]
    [TestCase(true, ExpectedResult = "7")]
    public string A_card_lets_him_carry_more_into_a_fight(bool hasCard)
    {
        if (hasCard) MYCardMgr.Instance.OnCardTimeRet(new RpgGetMYCardTimeResponse { MCardEnd = 300 });
        return NewCell(Bandage).num.text;
    }

    [Test]
    public void The_last_one_leaves_an_empty_cell()
    {
        HeroMgr.Instance.UpdateItemList(Bandage, 0);
        var cell = NewCell(Bandage);
        for (var i = 0; i < 5; i++) DelegateMgr.Instance.userItemSuccess.Send(Bandage);

        Assert.That(cell.icon.SceneObject.IsActive, Is.False);
        Assert.That(HeroMgr.Instance.GetItemList(), Is.Empty);
    }

    [Test]
    public void What_is_pressed_during_a_blow_is_used_after_it()
    {
        var cell = NewCell(Bandage);
        GameVariable.IsAttackFinish = false;
        game.Tap(cell.icon.SceneObject);
        game.Step(0.2f);
        Assert.That(used, Is.Empty);

        GameVariable.IsAttackFinish = true;
        game.Step(0.2f);
        Assert.That(used, Is.EqualTo(new[] { Bandage }));
    }

    [TestCase(0, ExpectedResult = 0, TestName = "A bun isn't wasted on full health")]
    [TestCase(1, ExpectedResult = 1, TestName = "A bun helps against a scratch")]
    public int Eating(int lost)
    {
        Current.Hero.maxHp = 100;
        Current.Hero.Hp = 100 - lost;
        game.Tap(NewCell(Bun).icon.SceneObject);
        return used.Count;
    }

    [Test]
    public void After_each_use_he_has_to_wait()
    {
        var cell = NewCell(Bandage);
        cell.UpdateMask(2);
        game.Step(1);
        Assert.That(() => game.Tap(cell.icon.SceneObject), Throws.TypeOf<AssertionException>(), "the cover lies above it");
        game.Step(1.1f);
        game.Tap(cell.icon.SceneObject);
        Assert.That(used, Is.EqualTo(new[] { Bandage }));
    }

    private static SceneItemView NewCell(int item)
    {
        var cell = Resources.Load<ObjectTemplate>(
            "ServerGame/Prefabs/DialogItem/HUDItem/SceneItemView")!.Copy<SceneItemView>(UIRoot.Layer("HUDRoot"));
        cell.Id = item;
        return cell;
    }
}
