/*
 * Plays at random through the same input as a player. Act does one deed of any sort, while Browse
 * only taps controls and gives them time. Taps and drags all go through Drag, and Press guards the
 * Escape key, so these two hold the checks that keep the game from quitting when mayQuit is false.
 * Each step of the game may throw out of a deed, when Sitting ends the turn.
 */
using KeepTheLamp.Engine.Tests;
using KeepTheLamp.Tests;
using KeepTheLamp.Tests.Playthrough;

namespace KeepTheLamp.Bench.Soak;

/// <summary>Taps, drags and presses keys at random. Of the controls in reach it prefers those that it has tried least.</summary>
internal sealed class Monkey(LoggedInGame game, Bot bot, Random random, bool mayQuit)
{
    /// <summary>
    /// GetValues sorts by value, and the key with the lowest one is left out.
    /// </summary>
    private static readonly Key[] allKeys = Enum.GetValues<Key>()[1..];
    /// <summary>
    /// A and D stand here twice, so each is drawn two times in ten and the others once.
    /// </summary>
    private static readonly Key[] usualKeys = [Key.A, Key.D, Key.A, Key.D, Key.W, Key.S, Key.Space, Key.E, Key.Enter, Key.Escape];
    private static readonly string[] texts = ["Robin", "小灯", "THURSDAY", "LADDER", "-1", "99999999999", " ", "<b>{0}", "😀", new('W', 80)];

    /// <summary>
    /// Keyed by the path from NameOf, so siblings of the same name share a count. It lasts through
    /// restarts of the game.
    /// </summary>
    private readonly Dictionary<string, int> tried = [];

    /// <summary>How many different controls the monkey has tapped.</summary>
    public int Controls => tried.Count;

    /// <summary>One deed, and a pause that is often too short for the game to have finished its answer.</summary>
    public void Act()
    {
        if (Input.TextArea != null && random.Next(2) == 0) game.Write(Any(texts));
        // Of twenty draws, nine tap a control, two a thing in the world and one any point; one
        // drags, one turns the wheel, two hold a key and four press one.
        switch (random.Next(20))
        {
            case < 9: TapControl(); break;
            case < 11: TapThing(); break;
            case < 12: Tap(AnyPoint()); break;
            case < 13: Drag(AnyPoint(), AnyPoint()); break;
            case < 14: TurnWheel(); break;
            case < 16: Hold(Any(usualKeys)); break;
            case < 18: Press(Any(usualKeys)); break;
            default: Press(Any(allKeys)); break;
        }
        // One time in three the pause is 0 to 3 frames, otherwise anything up to 0.7 seconds.
        game.Step(random.Next(3) == 0 ? random.Next(4) / 60f : random.NextSingle() * 0.7f);
    }

    /// <summary>Taps only controls, with time for screens to open, as a player who wants to see them all.</summary>
    public void Browse()
    {
        TapControl();
        game.Step(0.35f);
    }

    public void TapControl()
    {
        // One object may listen for both clicks and presses, hence Distinct.
        var controls = SceneObject.FindAll<IPointerClick>().Cast<Component>().Concat(SceneObject.FindAll<IPointerDown>().Cast<Component>())
            .Select(listener => listener.SceneObject).Distinct()
                .Where(control => control.Transform is RectTransform && Sight.IsInReach(control));
        // The lowest product wins. An untried control draws from 0 to 1, one tried nine times from
        // 0 to 10, so between these two the old one wins about once in twenty. With no controls
        // MinBy gives null.
        var chosen = controls.MinBy(control => random.NextDouble() * (1 + tried.GetValueOrDefault(NameOf(control))));
        if (chosen == null) return;

        // Counted before the tap, because a step within it may throw.
        tried[NameOf(chosen)] = tried.GetValueOrDefault(NameOf(chosen)) + 1;
        var place = TestGame.PlaceOf(chosen);
        Tap(place);
        if (random.Next(6) == 0) Tap(place);
    }

    public void Press(Key key)
    {
        if (WouldQuit(key)) return;
        bot.Note($"monkey: presses {key}");
        game.Press(key);
    }

    /// <summary>Presses a key that stays down through the next deeds.</summary>
    private void Hold(Key key)
    {
        // Hold doesn't ask WouldQuit, so Escape is left out altogether.
        if (key == Key.Escape) return;
        bot.Note($"monkey: {(Input.IsHeld(key) ? "lets go of" : "holds")} {key}");
        if (Input.IsHeld(key)) game.Release(key);
        else game.Hold(key);
    }

    private void TapThing()
    {
        if (Camera.Main is not { } camera) return;
        var things = SceneObject.FindAll<Collider>().Select(shape => shape.Bounds.Center).Where(camera.View.Contains).ToArray();
        if (things.Length > 0) Tap(camera.WorldToScreen(Any(things)));
    }

    private void Tap(Vector2 point) => Drag(point, point);

    private void Drag(Vector2 from, Vector2 to)
    {
        // Only the control under the starting point is checked, as that is where the press lands.
        var control = Canvases.ObjectAt(from);
        if (!mayQuit && control != null && NameOf(control).Contains("Game/Quit")) return;

        bot.Note($"monkey: {(from == to ? "taps" : "drags")} {(control == null ? $"{from:0}" : NameOf(control))}");
        Input.Press(Input.Mouse, from);
        var frames = from == to ? 1 : random.Next(2, 20);
        // The press lasts one frame before the pointer moves. With four frames it then goes to
        // 0.25, 0.5, 0.75 and 1 of the way, so it ends exactly on the target.
        for (var frame = 1; frame <= frames; frame++)
        {
            game.Step();
            Input.Move(Input.Mouse, Vector2.Lerp(from, to, (float)frame / frames));
        }
        game.Release(to);
    }

    private void TurnWheel()
    {
        bot.Note("monkey: turns the wheel");
        Input.Move(Input.Mouse, AnyPoint());
        Input.TurnWheel(random.Next(-5, 6));
    }

    /// <summary>
    /// Escape is held back only in the welcome scene with no window open; elsewhere the monkey may
    /// press it.
    /// </summary>
    private bool WouldQuit(Key key) =>
        !mayQuit && key == Key.Escape && Scenes.Current == GlobalConfig.SCENE_WELCOME && Sight.TopWindow == null;

    private Vector2 AnyPoint() => App.ScreenSize * new Vector2(random.NextSingle(), random.NextSingle());

    private T Any<T>(T[] things) => things[random.Next(things.Length)];

    private static string NameOf(SceneObject control) => control.Parent is { } parent ? $"{NameOf(parent)}/{control.Name}" : control.Name;
}
