namespace KeepTheLamp;

/// <summary>The contents of a <see cref="NewTipUI"/>. What isn't set isn't shown.</summary>
public sealed class NewTipData
{
    // The kinds of prices that can be shown below the question
    public const int ItemCost = 1;
    public const int BodyCost = 2;
    /// <summary>No price, but the picture of a lantern. For the questions that may end the game.</summary>
    public const int Lantern = 3;

    public string? content;
    public string? title;
    public string? midText;
    public Action? midAction;
    public string? leftText;
    public Action? leftAction;
    public string? rightText;
    public Action? rightAction;
    public string? toggleTitle;
    public Action<bool>? toggleAct;
    public bool defaultState;
    public int showItemType;

    public void SetContent(string text) => content = text;

    public void SetTitle(string text) => title = text;

    public void SetMidBtn(string text, Action? act) => (midText, midAction) = (text, act);

    public void SetLeftBtn(string text, Action? act) => (leftText, leftAction) = (text, act);

    public void SetRightBtn(string text, Action? act) => (rightText, rightAction) = (text, act);

    public void SetToggle(string text, Action<bool>? act, bool isOn) => (toggleTitle, toggleAct, defaultState) = (text, act, isOn);

    /// <param name="type">One of the constants above; any other number shows no price.</param>
    public void SetShowItem(int type) => showItemType = type;
}
