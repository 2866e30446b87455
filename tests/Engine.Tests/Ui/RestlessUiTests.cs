namespace KeepTheLamp.Engine.Tests.Ui;

/// <summary>
/// A component that removes, hides, copies or moves objects of the canvas in its callbacks, to test that the UI stays in order.
/// </summary>
public sealed class Poltergeist : Component, IPointerDown, IPointerUp, IPointerEnter, IPointerExit, IDrag, ISelect
{
    public bool TakesDrag => Dice.Range(0, 2) == 0;

    public void OnPointerDown(PointerEvent pointer) => Haunt();

    public void OnPointerUp(PointerEvent pointer) => Haunt();

    public void OnPointerEnter(PointerEvent pointer) => Haunt();

    public void OnPointerExit(PointerEvent pointer) => Haunt();

    public void OnDrag(PointerEvent pointer) => Haunt();

    public void OnSelect() => Haunt();

    public void OnDeselect() => Haunt();

    private void Haunt()
    {
        if (Dice.Range(0, 4) > 0) return;
        var all = SceneObject.FindAll<Poltergeist>();
        var victim = (all.Count == 0 ? this : all[Dice.Range(0, all.Count)]).SceneObject;
        Action[] deeds =
        [
            victim.Destroy,
            () => victim.SetActive(false),
            () => victim.Copy(victim.Parent),
            () => victim.SetParent(SceneObject.IsWithin(victim) ? victim.Parent : SceneObject),
            () => Pointers.Select(victim),
            Input.ReleaseAll,
        ];
        deeds[Dice.Range(0, deeds.Length)]();
    }
}

public sealed class RestlessUiTests
{
    private const string Room = """
        <Object name="Tabs" size="600"><ToggleGroup/><Image/>
          <Object size="100" position="-200,0"><Image/><Poltergeist/><Toggle group="Tabs" isOn="true"/></Object>
          <Object size="100" position="200,0"><Image/><Poltergeist/><Toggle group="Tabs"/></Object>
          <Object size="100" position="-200,200"><Image/><Poltergeist/><Button sinksBy="3"/><Shortcut key="A"/></Object>
          <Object size="200,40" position="0,200">
            <Image/>
            <Poltergeist/>
            <InputField label="Label"/>
            <Object name="Label" size="200,40">
              <Text/>
            </Object>
          </Object>
          <Object size="200,300"><Image/><Mask/><Poltergeist/><ScrollView content="Content"/>
            <Object name="Content" anchor="TopWide" size="0,1000"><VerticalLayout/>
              <Object size="200,400"><Image/><Poltergeist/><Slider/></Object>
            </Object>
          </Object>
        </Object>
        """;

    [Test]
    public void Whoever_hears_of_a_finger_or_key_may_change_the_ui_as_he_likes([Range(1, 20)] int seed)
    {
        using var scene = new UiScene(Room);
        using var log = new HeardLog();
        Dice.Seed(seed);
        for (var i = 0; i < 300; i++)
        {
            var (finger, place) = (Dice.Range(0, 3), new Vector2(Dice.Range(340, 940), Dice.Range(60, 660)));
            Action[] moves =
            [
                () => Input.Press(finger, place),
                () => Input.Move(finger, place),
                () => Input.Release(finger, place),
                () => Input.KeyDown(Key.A),
                () => Input.KeyUp(Key.A),
            ];
            moves[Dice.Range(0, moves.Length)]();
            scene.Game.Step();
        }
        Assert.That(log.Texts, Is.Empty);
    }
}
