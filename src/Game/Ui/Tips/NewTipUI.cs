using System.Globalization;

namespace KeepTheLamp;

/// <summary>
/// Asks the player for a decision, with up to three buttons, a check box and a price. It closes before a button does its work, so
/// that the work may open it again.
/// </summary>
public sealed class NewTipUI : BaseUI
{
    private const float PlainHeight = 310, ItemCostHeight = 96, RowHeight = 56;

    public RectTransform panel;
    public Button midBtn;
    public Text midText;
    public Button leftBtn;
    public Text leftText;
    public Button rightBtn;
    public Text rightText;
    public Button closeBtn;
    public Toggle toggle;
    public Text content;
    public Text title;
    public Text toggleText;

    /// <summary>The price in diamonds for a number of vouchers.</summary>
    public SceneObject costItem;
    public Text text1;
    public Text text2;

    /// <summary>The price in health, food and stamina, with a row for each.</summary>
    public SceneObject tipItems2;
    /// <summary>The lantern.</summary>
    public SceneObject item3;

    public SceneObject diamondCost;
    public Text diamondCostTxt;

    /// <summary>The pictures of the left (main) button: the usual one, and one for logging out.</summary>
    public Picture[] BtnPics;

    private Action? MidAction;
    private Action? LeftAction;
    private Action? RightAction;
    private Action<bool>? ToggleAction;

    public void GenerateTip(NewTipData tipData)
    {
        ToggleAction = null;
        toggle.isOn = false;
        diamondCost.SetActive(false);
        content.text = tipData.content ?? "";
        title.text = tipData.title ?? QuillBoxFacade.I18N.GetText("NewTipUI_Title");

        MidAction = ShowButton(midBtn, midText, tipData.midText, tipData.midAction);
        LeftAction = ShowButton(leftBtn, leftText, tipData.leftText, tipData.leftAction);
        RightAction = ShowButton(rightBtn, rightText, tipData.rightText, tipData.rightAction);
        // A button that only closes the question has the key Escape. If it does something else, such as leaving the game, it gets its own
        // key.
        rightBtn.GetComponent<Shortcut>()!.key = RightAction == null ? Key.Escape : Key.Q;
        ShowToggle(tipData);
        ShowItemByType(tipData.showItemType);

        var costHeight = costItem.IsActiveSelf ? ItemCostHeight : tipItems2.IsActiveSelf || item3.IsActiveSelf ? RowHeight : 0;
        panel.Size = panel.Size with { Y = PlainHeight + costHeight + (toggle.SceneObject.IsActiveSelf ? RowHeight : 0) };
    }

    public void SetItem1Param(string param1, string param2) => (text1.text, text2.text) = (param1, param2);

    /// <param name="param">The price in health, food and stamina. What the player lacks is red.</param>
    public void SetItem2Param(int[] param)
    {
        var vitals = Current.Vitals;
        int[] has = [vitals.currentBlood, vitals.currentHungry, vitals.currentEnergy];
        for (var i = 0; i < tipItems2.Children.Count; i++)
        {
            var (row, cost) = (tipItems2.Children[i], i < param.Length ? param[i] : 0);
            row.SetActive(cost != 0);
            var value = row.Find("value")!.GetComponent<Text>()!;
            value.text = Invariant($"-{cost}");
            value.color = i < has.Length && has[i] >= cost ? Palette.Text : Palette.Harm;
        }
    }

    public void SetDiamondCost(int cost)
    {
        diamondCost.SetActive(cost >= 1);
        diamondCostTxt.text = cost.ToString(CultureInfo.InvariantCulture);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        AddBtnEvent(midBtn, () => CloseAndRun(MidAction));
        AddBtnEvent(leftBtn, () => CloseAndRun(LeftAction));
        AddBtnEvent(rightBtn, () => CloseAndRun(RightAction));
        AddBtnEvent(closeBtn, Close);
        toggle.Changed = isOn => ToggleAction?.Invoke(isOn);
    }

    private void CloseAndRun(Action? action)
    {
        Close();
        action?.Invoke();
    }

    private static Action? ShowButton(Button button, Text label, string? caption, Action? action)
    {
        button.SceneObject.SetActive(caption != null);
        label.text = caption ?? "";
        return caption == null ? null : action;
    }

    private void ShowToggle(NewTipData tipData)
    {
        toggle.SceneObject.SetActive(tipData.toggleTitle != null);
        toggleText.text = tipData.toggleTitle ?? "";
        if (tipData.toggleTitle == null) return;
        ToggleAction = tipData.toggleAct;
        toggle.isOn = tipData.defaultState;
    }

    private void ShowItemByType(int type)
    {
        var endsGame = type == NewTipData.Lantern;
        costItem.SetActive(type == NewTipData.ItemCost);
        tipItems2.SetActive(type == NewTipData.BodyCost);
        item3.SetActive(endsGame);
        if (leftBtn.target is Image image) image.picture = BtnPics[endsGame ? 1 : 0];
        leftText.color = endsGame ? Palette.Text : Palette.DarkText;
    }
}
