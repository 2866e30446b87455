namespace KeepTheLamp;

/// <summary>A toggle whose mark has another colour while it is on.</summary>
public sealed class QBToggleColorSwap : Component
{
    public Color normalColor = Color.White;
    public Color onToggleColor = Color.White;

    private Toggle mTarget;

    protected override void OnCreate()
    {
        mTarget = GetComponent<Toggle>()!;
        mTarget.showsState = false;
        mTarget.Changed += OnToggleValueChange;
        OnToggleValueChange(mTarget.isOn);
    }

    private void OnToggleValueChange(bool isOn)
    {
        if (isOn) ButtonEvents.Play(SoundManger.FX.GUI_Click);
        if (mTarget.check != null) mTarget.check.color = isOn ? onToggleColor : normalColor;
    }
}
