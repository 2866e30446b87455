namespace KeepTheLamp;

public sealed class SubSignItem : Component
{
    public SceneObject select;
    public Button btn;
    public Text title;

    public void SetClickAction(Action action) => ButtonEvents.Bind(btn, action, SoundManger.FX.GUI_Click);

    public void SetTitle(string text) => title.text = text;

    public void SetSelect(bool selected) => select.SetActive(selected);
}
