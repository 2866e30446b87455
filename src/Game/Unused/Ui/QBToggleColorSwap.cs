/*
 * Turns off the toggle's own display of its state and shows the state by the colour of its mark
 * instead. The handler runs at each change and once at creation.
 */
namespace KeepTheLamp;

/// <summary>A toggle whose mark has another colour while it is on.</summary>
public sealed class QBToggleColorSwap : Component
{
    public Color normalColor = Color.White;
    public Color onToggleColor = Color.White;

    private Toggle toggle;

    protected override void OnCreate()
    {
        toggle = GetComponent<Toggle>()!;
        toggle.showsState = false;
        toggle.Changed += OnToggleValueChange;
        // Gives the mark its starting colour, which would otherwise wait for the first change.
        OnToggleValueChange(toggle.isOn);
    }

    private void OnToggleValueChange(bool isOn)
    {
        if (isOn) ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (toggle.check != null) toggle.check.color = isOn ? onToggleColor : normalColor;
    }
}
