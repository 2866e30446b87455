using System.Globalization;

namespace KeepTheLamp;

/// <summary>The icon of a buff with the hours that it still lasts. A shade over the icon rises as the time passes.</summary>
public sealed class BuffIconCp : Component
{
    public Image icon;
    public Image cdCover;
    public Text remainTimeTF;
    public Shortcut shortcut;

    public BuffVo vo { get; private set; }

    public void Initialize(BuffVo buff)
    {
        vo = buff;
        icon.picture = QuillBoxFacade.RES?.GetRes<Picture>($"{GlobalConfig.BUFF_FOLDER_PATH}/{buff.buffID}", logError: true);
        HudMotion.Pop(Transform);
    }

    public void Refresh()
    {
        remainTimeTF.SceneObject.SetActive(vo.durationTime >= 1);
        if (vo.durationTime < 1) return;

        var left = Math.Max(0, vo.finishTime - Current.Run.date.secondFromStart);
        var hours = Math.Round((decimal)left / GameDateTime.HOUS_SECOND, 1, MidpointRounding.ToEven);
        cdCover.fillAmount = 1 - (float)left / vo.durationTime;
        remainTimeTF.text = hours.ToString(hours < 10 ? "0.#" : "0", CultureInfo.InvariantCulture) + QuillBoxFacade.I18N.GetText("Common_Hour");
    }

    public void OnClickBuffIcon() => QBDialogManger.Instance.Open<BuffInfoDialog>(dialog => dialog.OnShow(vo.buffID));
}
