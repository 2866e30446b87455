namespace KeepTheLamp;

/// <summary>Shows a comic. Each tap uncovers a picture, and one more closes it.</summary>
public sealed class ComicUI : BaseUI
{
    public SceneObject content;

    private ComicTemplate? comic;
    private Action? closeAct;

    public void SetGuideComicID(string name, Action closeAction)
    {
        closeAct = closeAction;
        if (comic != null) comic.SceneObject.Destroy();
        comic = Resources.Load<ObjectTemplate>($"{GlobalConfig.ComicPrefabPath}/{name}")!.Copy(content).GetComponent<ComicTemplate>();
    }

    public void OnClickBgBtn()
    {
        if (comic == null) return;
        if (!comic.CheckIsFinished())
        {
            comic.PlayNext();
            return;
        }
        var then = closeAct;
        closeAct = null;
        Close();
        then?.Invoke();
    }
}
