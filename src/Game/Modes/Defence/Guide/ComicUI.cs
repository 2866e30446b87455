namespace KeepTheLamp;

/// <summary>Shows a comic. Each tap uncovers a picture, and one more closes it.</summary>
public sealed class ComicUI : BaseUI
{
    public SceneObject content;

    private ComicTemplate? comic;
    private Action? closed;

    public void SetGuideComicID(string name, Action closeAction)
    {
        closed = closeAction;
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
        var then = closed;
        closed = null;
        Close();
        then?.Invoke();
    }
}
