/*
 * Plays the tutorial from its first dialog to the naming of the hero, and checks what becomes of
 * it when the player leaves early. The screen states build on one another, each going one key or
 * one wait further, and the long test starts from the last of them. Progress is read from the
 * visible hint and from the open window; HoldUntil does the walking and hitting and deals with the
 * talks that interrupt it.
 */
namespace KeepTheLamp.Tests.Progression;

public sealed class TutorialTests : LoggedInTest
{
    private static float HeroX => Tools.Instance.GetPlayer()!.Position.X;

    /// <summary>
    /// Looks up the box in the scene first and then its contents by UID in the current building.
    /// Both are found anew at each use, so the property stays valid after the game has been closed
    /// and continued.
    /// </summary>
    private static ChestVo Trunk
    {
        get
        {
            var trunk = SceneObject.FindAll<SceneChestBox>().Single(chest => chest.SceneObject.Name == "Trunk");
            return Current.Building!.GetStuffVoByUID<ChestVo>(trunk.UID)!;
        }
    }

    /// <summary>
    /// Joins the names of all visible hints, so it equals a single name only while exactly that
    /// hint is shown, and is empty while there is none.
    /// </summary>
    private string Hint => string.Concat(game.Find("TutorialHints/Hints").Children.Where(hint => hint.IsActive).Select(hint => hint.Name));

    [ScreenState]
    public static void TutorialScene(LoggedInGame game) => game.NewRun().Enter(GlobalConfig.SCENE_TUTORIAL).Step(1.5f);

    [ScreenState]
    public static void NewUserGuideDialog(LoggedInGame game)
    {
        TutorialScene(game);
        game.WaitFor("NewUserGuideDialog");
        game.Step(0.4f);
    }

    [ScreenState]
    public static void NewUserGuideDialog_last_page(LoggedInGame game)
    {
        NewUserGuideDialog(game);
        game.Press(Key.Enter);
    }

    [ScreenState]
    public static void TutorialScene_first_hint(LoggedInGame game)
    {
        NewUserGuideDialog_last_page(game);
        game.Press(Key.Enter);
        game.Step(0.1f);
    }

    [Test]
    public void The_keys_do_nothing_while_the_camera_is_away()
    {
        TutorialScene(game);
        var start = HeroX;
        game.Hold(Key.D);
        game.Step(1);
        Assert.That(HeroX, Is.EqualTo(start).Within(0.01));
    }

    [Test]
    public void The_hints_lead_through_the_house_and_every_talk_is_held_on_the_way()
    {
        TutorialScene_first_hint(game);
        Assert.That(Hint, Is.EqualTo("Walk"));
        HoldUntil(Key.D, () => Hint == "Open");
        game.Step(0.3f);
        game.Press(Key.E);
        game.WaitUntil(() => Hint == "Search", "The hint at the trunk", seconds: 3);
        // The place is taken before the hero walks, and he stops within 0.3 of it or beyond, where
        // E must open the trunk.
        var trunk = game.Find("Trunk").Transform.Position.X;
        HoldUntil(Key.D, () => HeroX > trunk - 0.3f);
        game.Step(0.3f);
        game.Press(Key.E);
        game.WaitFor("SearchChestDialog");
        foreach (var key in (Key[])[Key.E, Key.Escape])
        {
            game.Step(0.5f);
            game.Press(key);
        }
        game.WaitUntil(() => Hint == "Wear", "The hint at the bag", seconds: 3);
        var player = Current.Player;
        player.weaponList[1] = player.bagList.Single(item => item.durability > 0);
        // The weapon was put into its slot directly in the data, so the game must be told of the
        // change before the next hint can follow.
        DelegateMgr.Instance.updateOldWeaponInfo.Send();
        game.WaitUntil(() => Hint == "Draw", "The hint at the weapon", seconds: 1);
        // The key is read from the hint itself, which tests that the hint names one that works.
        game.Press(game.Find<TutorialHints>("TutorialHints").weaponKey.fixedKey);
        game.WaitUntil(() => Hint == "GoOn", "The bat in hand", seconds: 3);
        HoldUntil(Key.D, () => Hint == "Hit");
        HoldUntil(Key.Space, () => Hint == "Leave");
        HoldUntil(Key.D, () => UIMgr.Instance.CheckUIIsOpen(nameof(NamingUI)));

        // The last characters of the talk ids, in the order in which the talks were held; the one
        // ending in 5 comes before the one ending in 4.
        Assert.That(Current.Run.talkHistoryVoList.Select(entry => entry.metaID[^1]), Is.EqualTo("12354"));
    }

    /// <summary>
    /// The player leaves in the film, while loading or in the tutorial itself, and each time must
    /// find the tutorial with its first dialog again. Only in the last case can the trunk be
    /// emptied beforehand, and it must then stay empty; in the others it must be full. Once the map
    /// is reached, continuing leads there and the lesson is over.
    /// </summary>
    [TestCase(GlobalConfig.SCENE_CG)]
    [TestCase(GlobalConfig.SCENE_LOADING)]
    [TestCase(GlobalConfig.SCENE_TUTORIAL)]
    public void Whoever_leaves_before_the_lesson_is_over_gets_it_again_but_nothing_twice(string scene)
    {
        game.Agree().Tap("Title/Menu/Game/Begin");
        game.WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_CG, "The film");
        if (scene != GlobalConfig.SCENE_CG) game.Tap("Canvas/Skip");
        game.WaitUntil(() => Scenes.Current == scene, scene);
        game.Step(1);
        var isThere = scene == GlobalConfig.SCENE_TUTORIAL;
        if (isThere) Trunk.itemVoList.Clear();

        game.CloseAndContinue();
        Assert.That(Scenes.Current, Is.EqualTo(GlobalConfig.SCENE_TUTORIAL));
        game.WaitFor("NewUserGuideDialog");
        Assert.That(Trunk.itemVoList.Count == 0, Is.EqualTo(isThere));

        game.Enter(GlobalConfig.SCENE_MAP).CloseAndContinue();
        Assert.That(Scenes.Current, Is.EqualTo(GlobalConfig.SCENE_MAP));
    }

    /// <summary>
    /// Holds the key until the goal is reached, letting go whenever a talk begins, since it has to
    /// be listened to before the hero can go on. The goal is checked before each new hold, so a
    /// goal already reached presses nothing. After 60 seconds of real time the test fails and names
    /// the hint where it got stuck.
    /// </summary>
    private void HoldUntil(Key key, Func<bool> isThere)
    {
        for (var end = Time.RealNow + 60; !isThere(); game.Listen())
        {
            Assert.That(Time.RealNow, Is.LessThan(end), $"stuck at the hint \"{Hint}\"");
            game.Hold(key);
            game.WaitUntil(() => isThere() || Talking.IsTalking, $"What {key} leads to");
            game.Release(key);
        }
    }
}
