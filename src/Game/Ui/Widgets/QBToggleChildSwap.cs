using System.Globalization;

namespace KeepTheLamp;

/// <summary>A toggle that shows another picture while it is on, and may carry a number in its child "NumTF".</summary>
public sealed class QBToggleChildSwap : Component
{
    public Image normal;
    public Image onToggle;

    private Toggle toggle;
    private Text? text;

    public void SetNum(int num)
    {
        if (text != null) text.text = num.ToString(CultureInfo.InvariantCulture);
    }

    protected override void OnCreate()
    {
        toggle = GetComponent<Toggle>()!;
        toggle.showsState = false;
        toggle.Changed += OnToggleValueChange;
        OnToggleValueChange(toggle.isOn);
        text = SceneObject.Find("NumTF")?.GetComponent<Text>();
    }

    private void OnToggleValueChange(bool isOn)
    {
        if (isOn) ButtonEvents.Play(SoundManger.FX.GUI_Click);
        toggle.target = isOn ? onToggle : normal;
        onToggle.SceneObject.SetActive(isOn);
        normal.SceneObject.SetActive(!isOn);
    }
}
