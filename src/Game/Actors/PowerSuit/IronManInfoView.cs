namespace KeepTheLamp;

/// <summary>The gauge for the power or the ammunition of the suit.</summary>
public sealed class IronManInfoView : Component
{
    public Image barImg;
    public Text curValueTxt, maxValueTxt;

    public void SetInfo(int curValue, int maxValue)
    {
        (curValueTxt.text, maxValueTxt.text) = ($"{curValue}/", $"{maxValue}");
        barImg.fillAmount = maxValue > 0 ? (float)curValue / maxValue : 0;
    }
}
