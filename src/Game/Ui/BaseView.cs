namespace KeepTheLamp;

/// <summary>Whatever has buttons of its own: a screen, a dialog, or a part of one.</summary>
public abstract class BaseView : Component
{
    protected override void OnStart() => AddUIEvent();

    /// <summary>Before its first frame: the place to bind buttons.</summary>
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
