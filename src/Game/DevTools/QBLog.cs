namespace KeepTheLamp;

/// <summary>The log on the screen, for testers.</summary>
public sealed class QBLog : Component
{
    public SceneObject logGo;
    public Text logPanel;
    public int maxLogNum = 100;

    private readonly Queue<string> messages = new();
    private bool hasNews;

    public void OnClickShowHideLog() => logGo.SetActive(!logGo.IsActiveSelf);

    protected override void OnStart()
    {
        Scenes.Keep(SceneObject);
        Listen(Log.Received, HandleLog);
        SetLog("QBLog init complete");
    }

    protected override void OnFrame()
    {
        if (!hasNews || !logGo.IsActive) return;

        // The newest on top, where nobody has to look for it.
        hasNews = false;
        logPanel.text = string.Join('\n', messages.Reverse());
    }

    // Posted, since messages can also come from background threads.
    private void HandleLog(LogMessage message) => World.Post(() => SetLog(message.Kind switch
    {
        LogKind.Error or LogKind.Exception => $"<color=red>{Markup.Escape(message.Text)}\n{Markup.Escape(message.Stack)}</color>",
        LogKind.Warning => $"<color=yellow>{Markup.Escape(message.Text)}</color>",
        _ => Markup.Escape(message.Text),
    }));

    private void SetLog(string msg)
    {
        messages.Enqueue(msg);
        if (messages.Count > maxLogNum) messages.Dequeue();
        hasNews = true;
    }
}
