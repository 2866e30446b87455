namespace KeepTheLamp.Engine.Tests.Ui;

/// <summary>A scene with only a canvas of 1280 x 720 pixels, and what a test puts on it.</summary>
public sealed class UiScene : IDisposable
{
    private readonly ContentFixture content;

    public UiScene(string objects, params (string Path, string Text)[] files)
    {
        ComponentTypes.Add(typeof(UiScene).Assembly);
        content =
            new ContentFixture([("Scenes/Test.xml", $"<Scene><Object name=\"Canvas\"><Canvas/>{objects}</Object></Scene>"), .. files]);
        Game = TestGame.Load("Test");
    }

    public TestGame Game { get; }

    public void Dispose()
    {
        Game.Dispose();
        content.Dispose();
    }
}

/// <summary>A component that notes the events of fingers, each with its own name.</summary>
public sealed class TouchDiary : Component, IPointerDown, IPointerUp, IPointerClick, IPointerEnter, IPointerExit
{
    public static readonly List<string> Lines = [];

    public void OnPointerDown(PointerEvent pointer) => Write("down");

    public void OnPointerUp(PointerEvent pointer) => Write("up");

    public void OnPointerClick(PointerEvent pointer) => Write("click");

    public void OnPointerEnter(PointerEvent pointer) => Write("enter");

    public void OnPointerExit(PointerEvent pointer) => Write("exit");

    private void Write(string what) => Lines.Add($"{SceneObject.Name} {what}");
}
