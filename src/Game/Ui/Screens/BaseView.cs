namespace KeepTheLamp;

/// <summary>A part of a screen with buttons of its own.</summary>
public abstract class BaseView : Component
{
    protected override void OnStart() => AddUIEvent();

    protected virtual void AddUIEvent() { }

    protected virtual void AddBtnEvent(SceneObject sceneObject, Action action, SoundManger.FX sound = SoundManger.FX.GUI_Click)
    {
        if (ButtonEvents.ButtonOf(sceneObject) is { } button) AddBtnEvent(button, action, sound);
    }

    protected virtual void AddBtnEvent(Button button, Action action, SoundManger.FX sound = SoundManger.FX.GUI_Click) =>
        ButtonEvents.Bind(button, action, sound);
}
