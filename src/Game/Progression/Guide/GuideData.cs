namespace KeepTheLamp;

/// <summary>A step of the guide with the object that it points at.</summary>
public sealed class GuideData(SceneObject target, GuideInfo row)
{
    private readonly Button? targetBtn = row.Kind == GuideType.Click ? target.GetComponent<Button>() : null;
    private EventListen? eventListen;
    private Action<SceneObject, PointerEvent>? heard;

    public SceneObject targetObj => target;

    public GuideInfo configInfo => row;

    /// <summary>Listens to the click on the target, if that ends the step. The target still does its own work.</summary>
    public void Listen(Action clicked)
    {
        if (row.Kind != GuideType.Click || target == null) return;

        if (targetBtn != null) targetBtn.Clicked += clicked;
        else (eventListen = EventListen.GetEventListen(target)).onClick += heard = (_, _) => clicked();
    }

    public void StopListening(Action clicked)
    {
        if (targetBtn != null) targetBtn.Clicked -= clicked;
        if (eventListen != null) eventListen.onClick -= heard;
    }
}
