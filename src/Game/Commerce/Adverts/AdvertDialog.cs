namespace KeepTheLamp;

/// <summary>Shows one of the pretend adverts. A player who watches it to the end gets the reward.</summary>
public sealed class AdvertDialog : QBDialogBasic, IShow<Action>
{
    public float seconds = 5;

    /// <summary>The pictures of the adverts. The text of each has the same number.</summary>
    public Picture[] pictures = [];

    public Image picture;
    public Text slogan;
    public Image progress;
    public Button collectBtn;

    private Action onSeen;

    public void OnShow(Action seen)
    {
        onSeen = seen;
        var advert = Dice.Range(0, pictures.Length);
        picture.picture = pictures[advert];
        slogan.text = QuillBoxFacade.I18N.GetText($"Advert_{advert + 1:00}");
        StopRoutines();
        StartRoutine(Run());
    }

    public void OnClickCollectBtn()
    {
        Close();
        onSeen();
    }

    private IEnumerator<Wait> Run()
    {
        collectBtn.interactable = false;
        var start = Time.RealNow;
        while (Time.RealNow < start + seconds)
        {
            progress.fillAmount = (float)(Time.RealNow - start) / seconds;
            yield return Wait.NextFrame;
        }
        progress.fillAmount = 1;
        collectBtn.interactable = true;
    }
}
