namespace KeepTheLamp;

/// <summary>Base of cells that do different things after a tap and after a long press.</summary>
public abstract class PressItemCellRenderBase : ItemCellRenderBasic, IPointerDown, IPointerUp
{
    private const float LongPress = 1;

    private bool isDown;
    private bool wasLongPress;
    private double lastIsDownTime;

    private double PressedFor => Time.RealNow - lastIsDownTime;

    public void OnPointerDown(PointerEvent pointer) => (isDown, wasLongPress, lastIsDownTime) = (true, false, Time.RealNow);

    public void OnPointerUp(PointerEvent pointer) => isDown = false;

    protected abstract void OnClickFun();

    protected abstract void OnLongPressFunc();

    protected override void OnClickCellRender()
    {
        if (isEmpty || wasLongPress) return;
        OnClickFun();
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
    }

    protected override void OnInactive()
    {
        base.OnInactive();
        isDown = false;
    }

    protected override void OnFrame()
    {
        if (!isDown || isEmpty || PressedFor <= LongPress) return;
        (isDown, wasLongPress) = (false, true);
        OnLongPressFunc();
    }
}
