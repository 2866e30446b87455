/*
 * Shows one active gift pack as a tab: GiftPackUI fills it through SetGiftPackData, which also
 * starts the countdown, and then calls SetSelect to mark and raise the chosen one.
 */
namespace KeepTheLamp;

/// <summary>The button of a gift pack on the screen of offers, with the remaining time.</summary>
public sealed class GiftPackBtn : Component
{
    private const float Lift = 15;
    private const float SecondsToLift = 0.3f;

    public Button btn;
    public Image icon;
    public SceneObject chosen;
    public Text countDownTxt;

    public ActiveGiftPackVo Pack { get; private set; }

    public void SetGiftPackData(ActiveGiftPackVo vo, Action onClick)
    {
        Pack = vo;
        icon.picture = ItemArt.At(ShopDialogMgr.PictureOf(vo.Offer));
        ButtonEvents.Bind(btn, onClick, SoundManger.FX.GUI_Click);
        StartRoutine(CountDown());
    }

    public void SetSelect(bool isSelect)
    {
        chosen.SetActive(isSelect);
        btn.Transform.KillTweens();
        btn.SceneObject.Rect.TweenAnchored(new Vector2(0, isSelect ? Lift : 0), SecondsToLift).Unscaled();
    }

    private IEnumerator<Wait> CountDown()
    {
        while (true)
        {
            // The time left is worked out anew from endTime, so late ticks don't add up. It stays
            // at 0 once the offer is over.
            countDownTxt.text = Tools.Instance.GetTimeFormat(Pack.SecondsLeft);
            yield return Wait.RealSeconds(1);
        }
    }
}
