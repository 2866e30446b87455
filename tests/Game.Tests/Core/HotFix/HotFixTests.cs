/*
 * Runs Lua scripts against a live game and checks what they can change, what they cannot reach,
 * and what happens when they fail. In a script, `hotfix` puts a function in place of a game method
 * and `game` leads to the game's classes; HotFixes.TakeBackAll restores the methods. Errors in a
 * script go to the log instead of the test, so Begin opens a HeardLog and End closes it. Many
 * tests use GlobalConfig.CHANNEL_NAME as the slot in which the script leaves its result.
 */
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.Core.HotFix;

public sealed class HotFixTests : PlayedTest
{
    private HeardLog log;

    [SetUp]
    public void Begin()
    {
        log = new HeardLog();
    }

    [TearDown]
    public void End()
    {
        log.Dispose();
    }

    [Test]
    public void A_script_does_the_work_of_a_method_until_it_is_taken_back()
    {
        // The name in the answer comes from self, so it shows that the script gets the object as
        // well as the argument.
        Run("""hotfix("Tools", "GetTimeFormat", function(self, seconds) return seconds .. " s in " .. self.SceneObject.Name end)""");
        Assert.That(Tools.Instance.GetTimeFormat(90), Is.EqualTo("90 s in Tools"));

        HotFixes.TakeBackAll();
        Assert.That(Tools.Instance.GetTimeFormat(90), Is.EqualTo("00:01:30"));
    }

    [Test]
    public void It_reads_and_sets_private_fields()
    {
        // One pause makes pauses 1, so the script stores 1 + 0.25 * 2 = 1.5, which Clear then puts
        // into force. The pause has to come before SetTimeScale: with pauses at 0 the result would
        // be 0.5.
        Run("""
            hotfix("QBTimeScale", "SetTimeScale", function(self, scale)
                self.usualScale = self.pauses + scale * 2
            end)
            """);
        QBTimeScale.instance.Pause();
        QBTimeScale.instance.SetTimeScale(0.25f);
        QBTimeScale.instance.Clear();

        Assert.That(Time.Scale, Is.EqualTo(1.5f));
    }

    [Test]
    public void Of_methods_with_one_name_only_the_one_that_is_meant_is_replaced()
    {
        var stages = DungeonConfig.Instance;
        // The parameter types in brackets pick the overload. The fix finds a stage for any name,
        // while the overload for numbers still answers null to -1.
        Run("""hotfix("DungeonConfig", "GetCheckPointInfo(string)", function(self, name) return game.CheckPointInfo() end)""");

        Assert.That(stages.GetCheckPointInfo("nowhere"), Is.Not.Null);
        Assert.That(stages.GetCheckPointInfo(-1), Is.Null);

        // A bare name that fits two overloads is refused, and the error lists both so that the
        // script's writer can choose.
        Run("""hotfix("DungeonConfig", "GetCheckPointInfo", function() end)""");
        Assert.That(log.Errors.Single(), Does.Contain("GetCheckPointInfo(int), GetCheckPointInfo(string)"));
    }

    [Test]
    public void It_follows_on_a_constructor()
    {
        // "new" stands for the constructor. The function runs after it, so the lastId set here is
        // not overwritten, and the next id is one higher. The number is too large for 32 bits, so
        // it also shows that long values arrive whole.
        Run("""hotfix("QBUUID", "new", function(self) self.lastId = 9000000000000 end)""");

        Assert.That(QBUUID.instance.GetIntUID(), Is.EqualTo(9000000000001));
    }

    [Test]
    public void It_can_ask_the_class_above()
    {
        // base calls the replaced method as the class above defines it. That one finds no text,
        // logs the error checked below and returns an empty string, which leaves "<>".
        Run("""hotfix("QuillBoxI18NDummyWrap", "GetText", function(self, key) return "<" .. base(key) .. ">" end)""");

        Assert.That(new QuillBoxI18NDummyWrap().GetText("Msg_Exit"), Is.EqualTo("<>"));
        Assert.That(log.Errors, Has.One.EqualTo("I18N can't get text with key: Msg_Exit"), "only the class above says so");
    }

    [Test]
    public void It_looks_into_lists_and_maps()
    {
        // The same brackets take a number for a list and a key for a map.
        Run("game.GlobalConfig.CHANNEL_NAME = game.GlobalConfig.FINAL_MISSION_IDS[1] .. ' ' .. game.UIPath.Path['TipsUI']");

        Assert.That(GlobalConfig.CHANNEL_NAME, Is.EqualTo("MissionItem04 ServerGame/Prefabs/Dialog/TipsUI"));
    }

    [Test]
    public void It_can_listen_to_the_game()
    {
        // Assigning a function to an event makes it a listener, which ShowLoading then calls.
        Run("""game.DelegateMgr.Instance.handleLoadingUI = function(show) game.GlobalConfig.JustLost = show end""");

        Tools.Instance.ShowLoading(true);

        Assert.That(GlobalConfig.JustLost, Is.True);
    }

    [Test]
    public void It_can_pass_on_what_it_hears_to_those_who_listened_before()
    {
        var heard = new List<bool>();
        DelegateMgr.Instance.handleLoadingUI.Add(heard.Add);

        // The script keeps the earlier listeners in `others` before it takes their place. Exactly
        // one entry, the reversed false, shows that the old listener is reached only through the
        // script and not a second time directly.
        Run("local news = game.DelegateMgr.Instance  local others = news.handleLoadingUI  "
            + "news.handleLoadingUI = function(show) others(not show) end");
        Tools.Instance.ShowLoading(true);

        Assert.That(heard, Is.EqualTo(new[] { false }));
    }

    [Test]
    public void It_can_pass_on_an_action_too()
    {
        var used = 0;
        DelegateMgr.Instance.updateInteraction.Add((_, _, use) => use!());

        // The action passes from C# into Lua and back to a C# listener, which calls it. A count of
        // 1 means that it survived both ways and ran once.
        Run("local news = game.DelegateMgr.Instance  local others = news.updateInteraction  "
            + "news.updateInteraction = function(show, kind, use) others(show, kind, use) end");
        DelegateMgr.Instance.updateInteraction.Send(true, InteractionKind.Chest, () => used++);

        Assert.That(used, Is.EqualTo(1));
    }

    [Test]
    public void It_hears_events_that_carry_a_list_until_it_has_heard_enough()
    {
        // The type argument belongs to the method's name, so the name needs brackets and quotes,
        // and `news` is passed by hand because the colon form cannot be used. "m83" is the event
        // broadcast below.
        Run("""
            local news = game.QuillBoxFacade.NOTIFY
            local function hear(items)
                game.GlobalConfig.CHANNEL_NAME = items.Count .. " items"
                news["RemoveListener<List<ItemVo>>"](news, "m83", hear)
            end
            news["AddListener<List<ItemVo>>"](news, "m83", hear)
            """);

        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAIN_TREASURE_BOX_TURN_CHIP_REWARD, new List<ItemVo> { new(), new() });
        // By now the listener has removed itself during the first event. If it were still there,
        // this would change the result to "0 items".
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.GAIN_TREASURE_BOX_TURN_CHIP_REWARD, new List<ItemVo>());

        Assert.That(GlobalConfig.CHANNEL_NAME, Is.EqualTo("2 items"));
    }

    [Test]
    public void A_method_that_cannot_be_replaced_does_not_keep_the_others_from_being_taken_back()
    {
        // The first fix takes hold before the second one fails, so there is something left to take
        // back.
        Run("""
            hotfix("Tools", "GetTimeFormat", function() return "fixed" end)
            hotfix("UIMgr", "Open", function() end)
            """);
        Assert.That(log.Errors.Single(), Does.Contain("UIMgr has no method \"Open\""));

        HotFixes.TakeBackAll();
        Assert.That(Tools.Instance.GetTimeFormat(0), Is.EqualTo("00:00:00"));
    }

    [Test]
    public void It_changes_a_skill_and_tells_the_game_of_it_by_an_event_that_carries_a_text()
    {
        TestTables.Load();
        var heard = new List<string>();
        QuillBoxFacade.NOTIFY.AddListener<string>(NotifyConfig.SHOW_INTERPHONE_TIPS, heard.Add);

        // "m35" is the event the C# listener above waits for. GetSkillDesc calls the replaced
        // method, which announces skill and level to both listeners and returns 77 for use in the
        // description.
        Run("""
            local news = game.QuillBoxFacade.NOTIFY
            news["AddListener<string>"](news, "m35", function(text) game.GlobalConfig.CHANNEL_NAME = text end)

            hotfix("SkillDataMgr", "GetSkillEffectValue_1", function(self, id, level)
                news["Broadcast<string>"](news, "m35", id .. " at level " .. level)
                return 77
            end)
            """);

        Assert.That(NewSkillConfig.Instance.GetSkillDesc("Skill02", 3), Does.Contain("77"));
        Assert.That(heard, Is.EqualTo(new[] { "Skill02 at level 3" }));
        Assert.That(GlobalConfig.CHANNEL_NAME, Is.EqualTo(heard[0]));
    }

    /// <summary>
    /// Scripts receive the kind as a plain number, so these numbers are a contract: reordering
    /// InteractionKind would break scripts that compare with them.
    /// </summary>
    [TestCase(InteractionKind.Exit, ExpectedResult = "1")]
    [TestCase(InteractionKind.Switch, ExpectedResult = "2")]
    [TestCase(InteractionKind.Chest, ExpectedResult = "3")]
    [TestCase(InteractionKind.Workshop, ExpectedResult = "4")]
    [TestCase(InteractionKind.Npc, ExpectedResult = "5")]
    [TestCase(InteractionKind.Stairs, ExpectedResult = "6")]
    [TestCase(InteractionKind.OldMan, ExpectedResult = "7")]
    [TestCase(InteractionKind.DefenceEntry, ExpectedResult = "8")]
    [TestCase(InteractionKind.HouseUpgrade, ExpectedResult = "9")]
    [TestCase(InteractionKind.PickUp, ExpectedResult = "10")]
    public string It_knows_by_numbers_what_the_hero_stands_at(InteractionKind thing)
    {
        Run("game.DelegateMgr.Instance.updateInteraction = function(show, kind) game.GlobalConfig.CHANNEL_NAME = tostring(kind) end");

        DelegateMgr.Instance.updateInteraction.Send(true, thing, null);

        return GlobalConfig.CHANNEL_NAME;
    }

    /// <summary>
    /// Each body fails in its own way: a missing method, a result of the wrong type, a loop without
    /// end, too much memory, or endless recursion through the game. The second text must occur in
    /// the one error that is logged.
    /// </summary>
    [TestCase("self:NoSuchMethod()", "NoSuchMethod", TestName = "A mistake")]
    [TestCase("return 12.5", "GetTimeStamp", TestName = "An answer of the wrong kind")]
    [TestCase("while true do end", "still running", TestName = "A loop without end")]
    [TestCase("return table.sort({ 3, 2, 1 }, function() while true do end end)", "still running",
        TestName = "A loop within a function of the library")]
    [TestCase("local s = 'x' while true do s = s .. s end", "of memory", TestName = "A text that doubles again and again")]
    [TestCase("return self:GetTimeStamp(true)", "without end", TestName = "A fix that calls itself through the game")]
    public void A_fix_that_fails_is_taken_back_and_the_method_works_as_before(string body, string reason)
    {
        // The expected value is taken before the fix is set, so the clock must not move on between
        // the calls.
        using var clock = new TestClock();
        var expected = Tools.Instance.GetTimeStamp(true);
        Run($"""hotfix("Tools", "GetTimeStamp", function(self) {body} end)""");

        Assert.That(Tools.Instance.GetTimeStamp(true), Is.EqualTo(expected));
        // The first call already falls back to the game's own method. The second finds the fix
        // gone, which is why only one error is logged.
        Assert.That(Tools.Instance.GetTimeStamp(true), Is.EqualTo(expected));
        Assert.That(log.Errors.Single(), Does.Contain(reason));
    }

    [Test]
    public void Scripts_that_exhaust_the_interpreter_are_all_taken_back()
    {
        LogWatch.Expect("GetTimeFormatSimple(int) failed");
        // Because of the addition `1 + deeper()` is no tail call, so each level takes up more of
        // the interpreter's stack until it runs out.
        Run("""
            hotfix("Tools", "GetTimeFormat", function() return "fixed" end)
            hotfix("Tools", "GetTimeFormatSimple", function() local function deeper() return 1 + deeper() end return deeper() end)
            """);

        Assert.That(Tools.Instance.GetTimeFormat(0), Is.EqualTo("fixed"));
        Assert.That(Tools.Instance.GetTimeFormatSimple(0), Is.EqualTo("00:00"));
        // The healthy fix, which still answered "fixed" two lines earlier, has gone along with the
        // one that exhausted the interpreter.
        Assert.That(Tools.Instance.GetTimeFormat(0), Is.EqualTo("00:00:00"));
    }

    [Test]
    public void A_script_reads_the_files_of_its_update_and_of_the_content()
    {
        // The script finds this file by its path relative to DataPath, whereas content files need
        // AppContentPath in front. The bytes have no byte order mark, so the sum is the well-known
        // MD5 of "abc".
        SafeFile.Write(KeepTheLamp.Tessbind.Util.DataPath + "notes/lamp.txt", "abc"u8.ToArray());

        Run("""
            local util = game.Util
            assert(util.GetFileText(util.AppContentPath() .. "Tables/Other.json"):find("otheraward"))
            game.GlobalConfig.CHANNEL_NAME = util.GetFileText("notes/lamp.txt") .. " " .. util.md5file("notes/lamp.txt")
            """);

        Assert.That(GlobalConfig.CHANNEL_NAME, Is.EqualTo("abc 900150983cd24fb0d6963f7d28e17f72"));
    }

    /// <summary>
    /// The attempts cover Lua's own libraries, the game's network and file classes, fixes on
    /// getters that supply paths, versions or addresses, paths with "..", protected settings, and
    /// .NET objects that lead to reflection.
    /// </summary>
    [TestCase("io.open('/etc/passwd')")]
    [TestCase("os.execute('ls')")]
    [TestCase("require('socket')")]
    [TestCase("load('return 1')")]
    [TestCase("game.Web.Post('https://far.away', nil, nil)")]
    [TestCase("game.SafeFile.Write('/tmp/x', 'y')")]
    [TestCase("hotfix('Preferences', 'get_File', function() return '/tmp/x' end)")]
    [TestCase("hotfix('VoManger', 'GetSaveFileName', function() return '/tmp/x' end)")]
    [TestCase("hotfix('Util', 'get_DataPath', function() return '/tmp/' end)")]
    [TestCase("hotfix('UpdateFile', 'get_Path', function() return '../../x' end)")]
    [TestCase("hotfix('GameConfigVersionResponse', 'get_Version', function() return 'https://far.away/' end)")]
    [TestCase("game.Util.get_DataPath()")]
    [TestCase("game.Util.GetFileText(game.Util.AppContentPath() .. '../README.md')")]
    [TestCase("game.Util.md5file('../../../../../../../../../etc/passwd')")]
    [TestCase("hotfix('App', 'get_Version', function() return '../../..' end)")]
    [TestCase("game.App.Version = '../../..'")]
    [TestCase("game.VoManger.GetEncryptionKey()")]
    [TestCase("game.SyncGameConfigLogicProxy().URL = 'https://far.away/'")]
    [TestCase("game.GameLoginResponse().Link = 'https://far.away/'")]
    [TestCase("local _ = game.Clipboard.Text")]
    [TestCase("game.Resources.Folder = nil")]
    [TestCase("hotfix('Picture', 'Check', function() end)")]
    [TestCase("game.App.DataFolder = '/tmp'")]
    [TestCase("game.GlobalConfig.GAME_SERVER_URL = 'https://far.away'")]
    [TestCase("local _ = game.Tools.Instance:GetType().Assembly")]
    [TestCase("local _ = game.DelegateMgr.Instance.handleDialog.Method")]
    public void Nothing_leads_out_of_the_game(string attempt)
    {
        // Matters to the last case, which asks handleDialog for its Method: now somebody is
        // listening there.
        DelegateMgr.Instance.handleDialog.Add(() => { });

        // "before" is set by the script itself, so a script that never starts fails the test as
        // well. "after" would show that the attempt went through.
        Run($"game.GlobalConfig.CHANNEL_NAME = 'before' {attempt} game.GlobalConfig.CHANNEL_NAME = 'after'");

        Assert.That(GlobalConfig.CHANNEL_NAME, Is.EqualTo("before"), "the script runs up to the attempt, and no further");
        Assert.That(log.Errors.Count(), Is.EqualTo(1));
    }

    private static void Run(string script) => HotFixes.Run("test", script);
}
