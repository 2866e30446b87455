using System.Globalization;

namespace KeepTheLamp;

/// <summary>The screen that shows the progress of a content update.</summary>
public sealed class StartUpPanel : Component
{
    public SceneObject updateInfo;
    public SceneObject updateTip;
    public SceneObject updateFail;
    public Image progressImg;
    public Text updateProgress;
    public Text failText;

    /// <summary>Says what is new in the update.</summary>
    public Text desc;

    protected override void OnCreate()
    {
        foreach (var part in (SceneObject[])[updateInfo, updateTip, updateFail, desc.SceneObject]) part.SetActive(false);
    }

    protected override void OnActive()
    {
        Listen(GameManager.Instance.canUpdateNotify, UpdataCanUpdate);
        Listen(GameManager.Instance.updateFileNotify, UpdateProgress);
        Listen(GameManager.Instance.updateFailNotify, UpdateFail);
    }

    private void UpdataCanUpdate(bool canUpdate)
    {
        if (!canUpdate) return;
        updateInfo.SetActive(true);
        updateTip.SetActive(true);
        ButtonEvents.Play(SoundManger.FX.GUI_open);
        ContentUpdate.Describe(text =>
        {
            if (text == null || desc == null) return;
            desc.text = System.Text.Encoding.UTF8.GetString(text);
            desc.SceneObject.SetActive(true);
        });
    }

    private void UpdateProgress(float progress, string file)
    {
        updateProgress.text = string.Format(CultureInfo.InvariantCulture, QuillBoxFacade.I18N.GetText("StartUp_Fetching"),
            file, (progress * 100).ToString("0.0", CultureInfo.InvariantCulture));
        progressImg.fillAmount = progress;
    }

    private void UpdateFail(string reason)
    {
        updateFail.SetActive(true);
        ButtonEvents.Play(SoundManger.FX.GUI_open);
        updateProgress.text = "";
        failText.text = QuillBoxFacade.I18N.GetText("StartUp_NotFetched") + reason;
    }
}
