namespace KeepTheLamp;

/// <summary>A bar that shows a value as a share of its maximum.</summary>
public class QBProgress : Component
{
    public Image? progress;
    public float value;
    public float maxValue;

    public void Refresh(float newValue, float newMaxValue)
    {
        (value, maxValue) = (newValue, newMaxValue);
        Refresh();
    }

    public void Refresh()
    {
        if (progress == null) return;
        progress.fillAmount = maxValue == 0 ? 0 : value / maxValue;
        OnProgressValueChange();
    }

    protected virtual void OnProgressValueChange() { }
}
