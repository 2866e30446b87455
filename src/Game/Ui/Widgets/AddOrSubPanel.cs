using System.Globalization;

namespace KeepTheLamp;

/// <summary>A number between a plus and a minus button.</summary>
public sealed class AddOrSubPanel : Component
{
    public Button addBtn;
    public Button subBtn;
    public InputField input;

    private int maxValue = int.MaxValue;
    private int minValue;
    private Action<int>? changed;
    private int count;

    /// <summary>The number. It stays within its limits. The action is called at every press, even if the number doesn't change.</summary>
    public int Count
    {
        get => count;
        set
        {
            // If there is nothing to choose, the lower limit can be above the upper one. Then the upper one counts.
            count = Math.Min(Math.Max(value, minValue), maxValue);
            Show();
            changed?.Invoke(count);
            ButtonEvents.Play(SoundManger.FX.GUI_open);
        }
    }

    public void Clear()
    {
        (minValue, maxValue, count) = (0, int.MaxValue, 1);
        Show();
    }

    /// <summary>Sets the limits for the next change.</summary>
    public void SetMaxMinNum(int max, int min) => (maxValue, minValue) = (max, min);

    public void SetValueChangeAction(Action<int>? action) => changed = action;

    protected override void OnStart()
    {
        input.interactable = false;
        input.showsState = false;
        addBtn.Clicked += () => Count = count == int.MaxValue ? count : count + 1;
        subBtn.Clicked += () => Count = count - 1;
    }

    private void Show() => input.text = count.ToString(CultureInfo.InvariantCulture);
}
