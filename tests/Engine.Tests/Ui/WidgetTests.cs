namespace KeepTheLamp.Engine.Tests.Ui;

public sealed class Counter : Component
{
    public int Count;

    public void Add(int number) => Count += number;
}

public sealed class WidgetTests
{
    [Test]
    public void Removing_all_listeners_leaves_what_the_template_binds()
    {
        using var scene = new UiScene("<Object name=\"Ok\" size=\"100\"><Image/><Counter/><Button onClick=\"Counter.Add(10)\"/></Object>");
        var (button, counter) = (scene.Game.Find<Button>("Canvas/Ok"), scene.Game.Find<Counter>("Canvas/Ok"));

        button.Clicked += () => counter.Add(1);
        scene.Game.Tap("Canvas/Ok");
        Assert.That(counter.Count, Is.EqualTo(11));

        button.Clicked = null;
        scene.Game.Tap("Canvas/Ok");
        Assert.That(counter.Count, Is.EqualTo(21));

        button.interactable = false;
        scene.Game.Tap("Canvas/Ok");
        Assert.That(counter.Count, Is.EqualTo(21));
    }

    [Test]
    public void A_button_shows_its_hover_colour_only_while_the_mouse_is_over_it()
    {
        using var scene = new UiScene("<Object name=\"Ok\" size=\"100\"><Image/><Button hoverColor=\"#808080\"/></Object>");
        var image = scene.Game.Find<Image>("Canvas/Ok");

        Input.Move(Input.Mouse, TestGame.PlaceOf(image.SceneObject));
        scene.Game.Step();
        Assert.That(image.StateColor, Is.EqualTo(Color.Parse("#808080")));

        Input.Move(Input.Mouse, Vector2.One);
        scene.Game.Step();
        Assert.That(image.StateColor, Is.Null);
    }

    [Test]
    public void The_other_toggles_of_a_group_are_off_before_the_tapped_one_tells()
    {
        using var scene = new UiScene("""
            <Object name="Tabs" size="600"><ToggleGroup/>
              <Object name="Bag" size="100" position="-200,0"><Image/><Toggle group="Tabs" isOn="true"/></Object>
              <Object name="Map" size="100" position="200,0"><Image/><Toggle group="Tabs"/></Object>
            </Object>
            """);
        var (bag, map) = (scene.Game.Find<Toggle>("Tabs/Bag"), scene.Game.Find<Toggle>("Tabs/Map"));
        var heard = new List<string>();
        bag.Changed += isOn => heard.Add($"bag {isOn}, chosen {scene.Game.Find<ToggleGroup>("Tabs").Chosen?.SceneObject.Name}");
        map.Changed += isOn => heard.Add($"map {isOn}, bag {bag.isOn}");

        scene.Game.Tap("Tabs/Map");
        scene.Game.Tap("Tabs/Map");
        Assert.That(heard, Is.EqualTo(new[] { "bag False, chosen Map", "map True, bag False" }), "the second tap changes nothing");

        map.isOn = false;
        Assert.That(heard[^1], Is.EqualTo("map False, bag False"), "code may switch the last one off");
        bag.SetSilently(true);
        Assert.That((heard.Count, bag.isOn), Is.EqualTo((3, true)));
    }

    [Test]
    public void Dragging_a_list_scrolls_it_and_clicks_none_of_its_cells()
    {
        using var scene = new UiScene("""
            <Object name="List" size="200,300"><Image/><Mask/><ScrollView content="Content"/>
              <Object name="Content" anchor="TopWide" size="0,1000">
                <Object name="Cell" size="200,400" anchor="Top"><Image/><Counter/><Button onClick="Counter.Add(1)"/></Object>
              </Object>
            </Object>
            """);
        var (list, content, cell) =
            (scene.Game.Find<ScrollView>("List"), scene.Game.Find("List/Content").Rect, scene.Game.Find<Counter>("Content/Cell"));
        var changes = 0;
        list.Changed += () => changes++;

        scene.Game.Drag("List", new Vector2(30, -100));
        scene.Game.Step(1);
        Assert.That(content.AnchoredPosition, Is.EqualTo(Vector2.Zero), "pulled beyond its beginning it comes back");

        scene.Game.Drag("List", new Vector2(30, 100));
        Assert.That(content.AnchoredPosition.Y, Is.GreaterThan(90));
        Assert.That((content.AnchoredPosition.X, cell.Count, changes > 0), Is.EqualTo((0f, 0, true)));

        list.ToStart();
        scene.Game.Tap("List");
        Assert.That(cell.Count, Is.EqualTo(1), "a plain tap still does");
    }

    [Test]
    public void A_slider_follows_the_finger_within_its_limits_whatever_order_the_template_names_them_in()
    {
        using var scene =
            new UiScene("<Object name=\"Volume\" size=\"200,20\"><Image/><Slider value=\"7\" isWhole=\"true\" max=\"10\"/></Object>");
        var slider = scene.Game.Find<Slider>("Volume");
        Assert.That(slider.value, Is.EqualTo(7));

        scene.Game.Drag("Volume", new Vector2(-52, 0));
        Assert.That(slider.value, Is.EqualTo(2));
        scene.Game.Drag("Volume", new Vector2(500, 0));
        Assert.That(slider.value, Is.EqualTo(10));
    }

    [Test]
    public void A_field_takes_chinese_and_the_clipboard_and_keeps_its_keys_from_the_game()
    {
        using var scene = new UiScene("""
            <Object name="Name" size="200,40">
              <Image/>
              <InputField label="Label" maxLength="6"/>
              <Object name="Label" size="200,40">
                <Text/>
              </Object>
            </Object>
            """);
        var game = scene.Game;
        var field = game.Find<InputField>("Name");

        game.Tap("Name");
        game.Write("守灯人");
        Input.Compose("de");
        game.Step();
        Assert.That((field.text, field.label.text), Is.EqualTo(("守灯人", "守灯人de")), "what is not handed over yet is only shown");
        Input.Compose("");
        game.Write("abcdef");
        Assert.That(field.text, Is.EqualTo("守灯人abc"));

        Input.KeyDown(Key.Control);
        game.Press(Key.A);
        game.Press(Key.X);
        game.Press(Key.V);
        game.Press(Key.V);
        Input.KeyUp(Key.Control);
        game.Press(Key.Left);
        game.Press(Key.Backspace);
        Assert.That(field.text, Is.EqualTo("守灯人ac"));

        Input.KeyDown(Key.Escape);
        game.Step();
        Assert.That((Input.WasPressed(Key.Escape), Input.TextArea),
            Is.EqualTo((false, (Area?)null)), "the key ends the writing and nothing else");

        game.Tap("Name");
        game.Find("Name").Destroy();
        game.Step();
        Input.KeyDown(Key.A);
        game.Step();
        Assert.That(Input.WasPressed(Key.A), "a field that is gone lets the keys go");
    }
}
