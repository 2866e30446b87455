namespace KeepTheLamp;

/// <summary>A tab that opens a list of smaller tabs below it.</summary>
public sealed class SignListItem : Component
{
    public Button bigSign;
    public RectTransform contentRT;
    public ObjectTemplate subSignPrefab;

    /// <summary>The arrow, which points the other way when the tab is open.</summary>
    public Transform? pointer;
    public Text title;

    private readonly List<SubSignItem> subSignList = [];

    public bool isOpen { get; private set; }

    public SubSignItem CreateSubSign()
    {
        var subSign = subSignPrefab.Copy<SubSignItem>(contentRT.SceneObject);
        subSign.SetSelect(false);
        subSignList.Add(subSign);
        return subSign;
    }

    public void SetTitle(string text) => title.text = text;

    public void OnOpen()
    {
        Layouts.Arrange(contentRT.SceneObject);
        Unfold(contentRT.Size.Y, angle: 180, Ease.InCubic);
        isOpen = true;
    }

    public void OnClose()
    {
        Unfold(contentHeight: 0, angle: 0, Ease.OutCubic);
        isOpen = false;
    }

    protected override void OnStart() => ButtonEvents.Bind(bigSign, Toggle, SoundManger.FX.GUI_Click);

    private void Toggle()
    {
        if (isOpen) OnClose();
        else OnOpen();
    }

    private void Unfold(float contentHeight, float angle, Ease ease)
    {
        var rect = SceneObject.Rect;
        rect.KillTweens();
        rect.TweenSize(rect.SizeDelta with { Y = contentHeight + bigSign.SceneObject.Rect.Size.Y }, 0.3f).Ease(ease).Unscaled();
        if (pointer == null) return;
        pointer.KillTweens();
        pointer.TweenAngle(angle, 0.1f).Unscaled();
    }
}
