/*
 * Turns on the sketch that belongs to a type, and makes the component reachable through a static
 * field from OnStart until OnDestroy. A separate component loads the next scene 0.3 seconds after
 * it starts.
 */
namespace KeepTheLamp;

/// <summary>Shows sketches of screens in a developer's scene.</summary>
public sealed class FakeUIFacade : Component
{
    public enum FAKE_UI_TYPE { SEARCH, BAG, BED, FOOD, WORK }

    public SceneObject fakeSearch, fakeBag, fakeBed, fakeFood, fakeWork;

    public static FakeUIFacade? instance { get; private set; }

    public void OpenFakeUIByType(FAKE_UI_TYPE type)
    {
        // The order must match FAKE_UI_TYPE, whose values are the indexes: BED is 2 and picks
        // fakeBed. An undefined value shows nothing.
        SceneObject[] sketches = [fakeSearch, fakeBag, fakeBed, fakeFood, fakeWork];
        if (Enum.IsDefined(type)) sketches[(int)type].SetActive(true);
    }

    protected override void OnStart() => instance = this;

    protected override void OnDestroy()
    {
        // A newer component may have taken the field already, so only its present holder clears
        // it.
        if (instance == this) instance = null;
    }
}

/// <summary>Loads the developer's next scene without clearing this one.</summary>
public sealed class FakeUILoadMainGame : Component
{
    protected override void OnStart() => After(0.3f, () => Scenes.Load("Demo_1"));
}
