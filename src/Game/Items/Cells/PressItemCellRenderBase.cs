namespace KeepTheLamp;

/// <summary>A cell that tells a short tap from a finger that stays.</summary>
public abstract class PressItemCellRenderBase : ItemCellRenderBasic, IPointerDown, IPointerUp
{
    private const float LongestTap = 0.2f;
    private const float LongPress = 1;

    private bool isDown;
    private double lastIsDownTime;

    private double PressedFor => Time.RealNow - lastIsDownTime;

    public void OnPointerDown(PointerEvent pointer) => (isDown, lastIsDownTime) = (true, Time.RealNow);

    public void OnPointerUp(PointerEvent pointer) => isDown = false;

    protected abstract void OnClickFun();

    protected abstract void OnLongPressFunc();

    protected override void OnClickCellRender()
    {
        if (isEmpty || PressedFor >= LongestTap) return;
        OnClickFun();
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
    }

    protected override void OnFrame()
    {
        if (!isDown || isEmpty || PressedFor <= LongPress) return;
        isDown = false;
        OnLongPressFunc();
    }
}
