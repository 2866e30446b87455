using KeepTheLamp.LocalServer;

namespace KeepTheLamp.Tests;

/// <summary>
/// The whole game with the world on this machine, started as the program starts it. A new player has logged in and sees the title. From
/// there it goes to any point of a run: <c>game.NewRun().OnDay(5).Carrying(Goods.PistolRounds, 6).Owning(coins:
/// 300).Enter(GlobalConfig.SCENE_MAP)</c>.
/// </summary>
public sealed class LoggedInGame : TestGame
{
    private const short SkillGuide = 500;

    private readonly SystemLanguage languageBefore = App.Language;
    private readonly TestClock clock = new();

    /// <param name="language"><see cref="GlobalConfig.I18N_EN"/> or <see cref="GlobalConfig.I18N_ZH"/>.</param>
    public LoggedInGame(string language = GlobalConfig.I18N_EN, int width = 1280, int height = 720) : base(width, height)
    {
        App.Language = language == GlobalConfig.I18N_EN ? SystemLanguage.Other : SystemLanguage.ChineseSimplified;
        ComponentTypes.Add(typeof(GlobalConfig).Assembly);
        StartProgram();
        Guided(GuideStep.Over);
    }

    /// <summary>The server, so that a test can change what it knows of the player.</summary>
    public LocalWorld Server { get; private set; }

    /// <summary>Whether a new gift pack opens its screen at home, as it does for a player. It would get in the way of most tests.</summary>
    public bool ShowsNewPacks { get; set; }

    /// <summary>
    /// Whether the old man speaks of skills in every scene from the second week on, until the player has pressed their button.
    /// </summary>
    public bool TellsOfSkills { get; set; }

    /// <summary>Ticks the agreement, without which the title starts no game.</summary>
    public LoggedInGame Agree()
    {
        if (!GameVariable.AgreeAgreement) Find<Toggle>("Title/Menu/Notices/Agree").isOn = true;
        return this;
    }

    /// <summary>Begins a run that the server knows of, on its first morning and after the lesson. The scene stays the same.</summary>
    public LoggedInGame NewRun()
    {
        Agree();
        GlobalConfig.GameMode = GlobalConfig.MODE_SURVIVAL;
        VoManger.instance.CreateNewGameData(Tools.Instance.GetServerData);
        WaitForServer();
        Current.Vitals.Refill();
        Current.Map.FirstHouse = null;
        if (!TellsOfSkills) VoManger.instance.roundVo.AddFinishedGuide(SkillGuide);
        return this;
    }

    /// <param name="day">The day as the player counts it: a run begins on day 1.</param>
    public LoggedInGame OnDay(int day, int hour = 8)
    {
        Current.Run.date.SetTime((day - 1) * GameDateTime.DAY_SECOND + hour * GameDateTime.HOUS_SECOND);
        return WaitForServer();
    }

    /// <summary>Puts an item into the hero's bag.</summary>
    public LoggedInGame Carrying(string item, int count = 1)
    {
        VoManger.instance.AddItemToBag(item, count);
        return this;
    }

    /// <summary>Gives the account money. The server knows of it too.</summary>
    public LoggedInGame Owning(int coins = 0, int diamonds = 0)
    {
        (Current.Account.coins, Current.Account.diamond) = (coins, diamonds);
        VoManger.instance.Save();
        return WaitForServer();
    }

    /// <summary>Enters a scene at once, without the loading scene.</summary>
    public LoggedInGame Enter(string scene)
    {
        var load = SceneMgr.Instance.ChangeOldScene(scene);
        WaitUntil(() => load.IsDone, scene);
        return WaitForServer();
    }

    public LoggedInGame Enter(BuildingVo building)
    {
        Current.Map.CurrentEnterBuildVo = building;
        (Current.Map.player.x, Current.Map.player.y) = (building.x, building.y);
        VoManger.instance.blackBoard.enterSceneType = BlackBoardVo.LOADING_ENTER_MAIN_SCENE.GAME_NORMAL;
        return Enter(GlobalConfig.SCENE_MAIN);
    }

    /// <summary>Enters a new building of a kind. The same seed gives the same rooms.</summary>
    public LoggedInGame EnterBuilding(string kind, int seed = 1)
    {
        var building = Current.Map.allBuildingVoList.First(building => !building.isSetAsSafeHouse);
        (building.metaBuildingType, building.isAlreadyGenerate) = (kind, false);
        Dice.Seed(seed);
        return Enter(building);
    }

    /// <summary>Puts the hero into the middle of three empty rooms.</summary>
    public LoggedInGame EnterEmptyRoom()
    {
        Enter(new BuildingVo { metaBuildingType = "Apartment_1", isAlreadyGenerate = true, tileXNum = 3, tileYNum = 1 });
        return PutHeroAt((SceneMgr.Instance.StartPos + SceneMgr.Instance.EndPos) / 2);
    }

    public LoggedInGame EnterStreet(int seed = 1)
    {
        Current.Map.CurrentEnterBuildVo = new BuildingVo { metaBuildingType = StreetGeneratorFacade.Street };
        Dice.Seed(seed);
        return Enter(GlobalConfig.SCENE_STREET);
    }

    /// <param name="floor">Where the hero's feet are to stand, in the world. The camera follows at once.</param>
    public LoggedInGame PutHeroAt(Vector2 floor)
    {
        var hero = Tools.Instance.GetPlayer()!;
        hero.Position = floor + new Vector2(0, 0.1f);
        CameraFollow.Main!.BeginAt(hero);
        Step();
        return this;
    }

    public LoggedInGame EnterSafeHouse() => Enter(Current.Map.allBuildingVoList.First(building => building.isSetAsSafeHouse));

    /// <summary>
    /// Puts the guide of the story mode at a step; in other tests the guide is over. Must be called before the mode is entered.
    /// </summary>
    public LoggedInGame Guided(int step = GuideStep.First)
    {
        Server.The<StoryHero>().guideStep = Current.Hero.newHand = step;
        Preferences.Set(GlobalConfig.ToldOfFood, step == GuideStep.Over ? 1 : 0);
        return this;
    }

    /// <summary>Enters the story mode as it is after its opening.</summary>
    public LoggedInGame EnterStory()
    {
        Agree();
        GlobalConfig.GameMode = GlobalConfig.MODE_STORY;
        SceneMgr.Instance.ChangeScene(GlobalConfig.SCENE_GAME);
        WaitUntil(() => Scenes.Current == GlobalConfig.SCENE_GAME, GlobalConfig.SCENE_GAME);
        return WaitForServer();
    }

    /// <summary>Closes the window, which saves, and starts the game again, up to the title.</summary>
    public override void Restart()
    {
        App.Quit();
        RestartAfterCrash();
    }

    /// <summary>Starts the game again after it was killed: only what had been saved is there.</summary>
    public void RestartAfterCrash(Action? whileItIsOff = null)
    {
        VoManger.instance.FinishSaving();
        base.Restart();
        whileItIsOff?.Invoke();
        StartProgram();
    }

    /// <summary>Closes the game, starts it again and taps the button that goes on with the run.</summary>
    public LoggedInGame CloseAndContinue()
    {
        Restart();
        Tap("Title/Menu/Game/Begin");
        WaitUntil(() => Scenes.Current is not (GlobalConfig.SCENE_WELCOME or GlobalConfig.SCENE_LOADING), "The run");
        return WaitForServer();
    }

    /// <summary>Moves the real time on, for the game and the server. It stands still otherwise.</summary>
    public void Pass(TimeSpan time) => clock.Pass(time);

    /// <summary>Taps a button, and waits for the server's answer and the screen that opens.</summary>
    public LoggedInGame Press(string path)
    {
        Tap(path);
        WaitForServer().Step(0.4f);
        return this;
    }

    /// <summary>Runs one frame or more, until every request has its answer, including requests that an answer led to.</summary>
    public LoggedInGame WaitForServer()
    {
        Step();
        WaitUntil(() => !World.HasPost, "The server's last answer");
        return this;
    }

    /// <summary>Runs frames until an object is active and the server has answered.</summary>
    public SceneObject WaitFor(string path)
    {
        WaitUntil(() => SceneObject.FindActive(path) != null, $"\"{path}\"");
        WaitForServer();
        return Find(path);
    }

    /// <param name="seconds">How long the game may take. After that the test fails.</param>
    public void WaitUntil(Func<bool> isThere, string what = "What was awaited", float seconds = 30)
    {
        for (var end = Time.RealNow + seconds; !isThere(); Step())
        {
            if (Time.RealNow > end) throw new AssertionException($"{what} never came; the scene is \"{Scenes.Current}\".");
        }
    }

    public override void Dispose()
    {
        SaveFile.FinishWriting();
        clock.Dispose();
        App.Language = languageBefore;
        base.Dispose();
    }

    private void StartProgram()
    {
        Server = Connection.Open().Server!;
        Scenes.Load(GlobalConfig.SCENE_START);
        DelegateMgr.Instance.onGiftPackUpdate.Add(() =>
            VoManger.instance.giftPackVo.giftPackList.ForEach(pack => pack.curTriggerShow |= !ShowsNewPacks));
        WaitFor("Title/Menu/Game/Begin");
    }
}
