namespace KeepTheLamp;

/// <summary>Base of screens, dialogs and their parts that have buttons.</summary>
public abstract class BaseView : Component
{
    protected override void OnStart() => AddUIEvent();

    /// <summary>Called before the first frame, to connect buttons with methods.</summary>
    protected virtual void AddUIEvent() { }

    protected virtual void AddBtnEvent(SceneObject sceneObject, Action action, SoundManger.FX sound = SoundManger.FX.GUI_Click)
    {
        var button = sceneObject.GetComponent<Button>();
        if (button != null) AddBtnEvent(button, action, sound);
        else Log.Error("this gameobject is null:" + sceneObject.Name);
    }

    protected virtual void AddBtnEvent(Button button, Action action, SoundManger.FX sound = SoundManger.FX.GUI_Click) =>
        ButtonEvents.Bind(button, action, sound);
}
