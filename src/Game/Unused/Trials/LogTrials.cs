namespace KeepTheLamp;

// Each class tries out a shared part of the game and writes the result into the log. For developers' scenes.

public sealed class TestChangeTabbar : Component
{
    public QBToggleGroup tabar;

    public void OnClickChangeTabbar() => tabar.ChangeTab("EquipBtn");

    protected override void OnStart() =>
        tabar.AddOnToggleChangeListener(tab => Log.Info("On tab change , new tab is : " + tab.SceneObject.Name));
}

public sealed class TestListContain : Component
{
    protected override void OnStart()
    {
        List<QBIntVector2> places = [new(1, 1), new(1, 2), new(1, 3)];
        Log.Info($"List is contain (1,2): {places.Contains(new QBIntVector2(1, 2))}");
    }
}

/// <summary>Sends the same event five times for the end of the frame. Only one arrives.</summary>
public sealed class TestNotifyLogic : Component
{
    private const string Normal = "NormalNotify";
    private const string Later = "LaterNotify";

    protected override void OnStart()
    {
        Listen(QuillBoxFacade.NOTIFY.On<int>(Normal), OnNormal);
        Listen(QuillBoxFacade.NOTIFY.On<int>(Later), OnLater);
        SendFive();
        After(0.1f, () =>
        {
            Log.Info("===== NEXT ROUND =====");
            SendFive();
        });
    }

    private static void SendFive()
    {
        for (var i = 0; i < 5; i++)
        {
            QuillBoxFacade.NOTIFY.Broadcast(Normal, i);
            QuillBoxFacade.NOTIFY.LaterBroadcast(Later, i);
        }
    }

    private void OnNormal(int number) => Log.Info($"Receive Normal Notify: {number}");

    private void OnLater(int number) => Log.Info($"Receive LaterNotify Notify: {number}");
}
