/*
 * Each component offers one public handler for a button or slider, which calls the game's shared
 * managers or changes the current run directly. The components don't call each other; what they
 * share is global state such as Current and the dialog and scene managers. Handlers that use
 * Current.Run, Current.Map or Current.Player need a run to exist, as they don't check for one.
 */
namespace KeepTheLamp;

// Buttons for scenes in which developers try things out. The game has no such scenes.

public sealed class DevDialogBtn : Component
{
    public void OnClickDevBtn() => QBDialogManger.Instance.PopDialog(DialogConfig.ChoiceSkillDialog);
}

public sealed class DevOpenDialogBtn : Component
{
    public void OpenChoiceFloorDialog() => QBDialogManger.Instance.PopDialog(DialogConfig.BagDialog);
}

public sealed class DevOpenMissionItemInfoDialog : Component
{
    public void OnClickBtn(string metaID)
    {
        // The item is offered to the run's history first, so that this is done by the time the
        // dialog opens.
        Current.Run.TryToAddHistory(metaID, TalkHistoryVo.TYPE_MISSION_ITEM);
        QBDialogManger.Instance.PopDialog(DialogConfig.MissionItemInfoDialog, metaID, true);
    }
}

public sealed class DevOpenTradeDialogBtn : Component
{
    public void OpenTradeDialog()
    {
        var trader = new NPCActorVo { npcMetaID = "NPC01" };
        // The trade list is made before the dialog receives the trader, since a new NPCActorVo has
        // only its id set here.
        trader.InitNpcTradeList();
        QBDialogManger.Instance.PopDialog(DialogConfig.TradeNPCDialog, trader);
    }
}

/// <summary>Shows the ending of the current run.</summary>
public sealed class DevWelcomeBtn : Component
{
    public void OnClickWelcomeBtn()
    {
        var map = Current.Map;
        // Makes the safe house the entered building before the scene changes. If no building is
        // marked as one, Find gives null and the scene changes all the same.
        map.CurrentEnterBuildVo = map.allBuildingVoList.Find(building => building.isSetAsSafeHouse);
        SceneMgr.Instance.ChangeOldScene(GlobalConfig.SCENE_FINISH);
    }
}

public sealed class FakeUIChoiceAvatarBtn : Component
{
    public void OnClickStartGameBtn(string loadSceneName) => SceneMgr.Instance.ChangeOldScene(loadSceneName);
}

public sealed class SendNotifyBtn : Component
{
    public void SendNotify(string notify) => QuillBoxFacade.NOTIFY.Broadcast(notify);
}

public sealed class TestAddBuffIcon : Component
{
    private const int Seconds = 3000;

    public void OnClickAddBuff()
    {
        var now = Current.Run.date.secondFromStart;
        // The end is a moment on the run's own clock, not a length of time: at second 500 the buff
        // gets finishTime 3500. Both fields use the same constant, so they agree.
        Current.Player.AddBuffVo(new BuffVo { buffID = "Buff001", durationTime = Seconds, finishTime = now + Seconds });
        Log.Info("Add Buff");
    }
}

public sealed class AddZombieBtn : Component
{
    public Transform[] randomPointArray = [];
    public ObjectTemplate ZombieTemplate;

    public void OnClickAddZombieBtn()
    {
        // No zombie is made if the draw yields no point.
        if (GeneralUtils.GetRandomElementInArray(randomPointArray) is { } point) ZombieTemplate.Copy(localPosition: point.Position);
    }
}

/// <summary>Drops five to seven zombies beside the hero.</summary>
public sealed class SkillTestBtn : Component
{
    public ObjectTemplate? hitGo;
    public SceneObject? hitGoRootTrans;

    public void OnClickSillTestBtn()
    {
        // The upper bound is exclusive, so 5 and 8 give at most seven zombies. The effect is
        // copied once for the whole wave, and only if at least one zombie was made.
        if (GameLogicUtils.CreateZombieWaveOnScene(min: 5, max: 8, ["Z007", "Z008", "Z009"]).Count > 0) hitGo?.Copy(hitGoRootTrans);
    }
}

public sealed class DayNightChangeSlider : Component
{
    public CameraLight lightCamera;

    /// <summary>
    /// One value fills red, green and blue, so the light changes in brightness but gets no tint:
    /// 0.5 gives a middle grey.
    /// </summary>
    public void OnSliderValueChange(float value) => lightCamera.ambient = new Color(value, value, value);
}
