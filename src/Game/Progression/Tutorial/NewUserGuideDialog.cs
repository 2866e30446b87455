namespace KeepTheLamp;

/// <summary>The six rules for a new player, three to a page.</summary>
public sealed class NewUserGuideDialog : QBDialogBasic
{
    public SceneObject[] pages = [];
    public Text pageTF;
    public Text nextTF;
    public SceneObject backBtn;

    private int page;

    private bool IsLastPage => page == pages.Length - 1;

    public override void OnShow() => TurnTo(0);

    public void OnClickNextBtn()
    {
        if (IsLastPage) Close();
        else TurnBy(1);
    }

    public void OnClickBackBtn() => TurnBy(-1);

    private void TurnBy(int step)
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        TurnTo(page + step);
        foreach (var card in pages[page].Children) HudMotion.Pop(card.Transform);
    }

    private void TurnTo(int index)
    {
        page = index;
        foreach (var sheet in pages) sheet.SetActive(sheet == pages[page]);
        pageTF.text = $"{page + 1} / {pages.Length}";
        nextTF.text = QuillBoxFacade.I18N.GetText(IsLastPage ? "NewUserGuide_Done" : "NewUserGuide_Next");
        backBtn.SetActive(page > 0);
    }
}
