using System.Text.RegularExpressions;
using KeepTheLamp.Tests.Content;

namespace KeepTheLamp.Tests.ScreenCheck;

/// <summary>Checks that a player can read every text on the screen. Sizes are in pixels of a window of 1280 x 720.</summary>
public static partial class TextCheck
{
    private const float SmallestLetter = 16;

    /// <summary>The smallest letters for the name of a key. It may be smaller than other texts, since players know it.</summary>
    private const float SmallestKey = 14;

    /// <summary>Letters don't fill their boxes, so boxes may reach this far over an edge or into each other.</summary>
    private const float Slack = 2.5f;

    /// <summary>The name of the Chinese language, which is Chinese in every language so that its speakers find it.</summary>
    private static readonly string[] alwaysChinese = ["中文", "简体中文"];

    private static float Pixel => MathF.Min(App.ScreenSize.X / 1280, App.ScreenSize.Y / 720);

    public static IEnumerable<string> FindFaults(string language)
    {
        var shown = ShownGraphic.All();
        var inScene = Active<SceneCanvas>()
            .SelectMany(canvas => canvas.SceneObject.GetComponentsBelow<Text>()).Where(text => text.IsActive);
        foreach (var text in shown.Select(each => each.Graphic).OfType<Text>().Concat(inScene))
        {
            if ((MissingWords(text) ?? WrongWords(text.text, language) ?? BadFit(text)) is { } fault) yield return $"{Name(text)} {fault}";
        }
        foreach (var text in Active<WorldText>())
        {
            if (WrongWords(text.text, language) is { } fault) yield return $"{Name(text, text.text)} {fault}";
        }
        for (var i = 0; i < shown.Count; i++)
        {
            if (shown[i].Graphic is not Text text || string.IsNullOrWhiteSpace(text.text)) continue;
            if ((BadPlace(shown[i], text) ?? Overlap(shown[i], text, shown[(i + 1)..])) is { } fault) yield return $"{Name(text)} {fault}";
        }
    }

    private static string? MissingWords(Text text)
    {
        var key = text.GetComponent<LocalizeText>()?.key ?? text.key;
        return text.text == "" && key != "" && !IsKey(key) ? $"has the key \"{key}\", which no table knows" : null;
    }

    private static string? WrongWords(string words, string language)
    {
        if (KeyShape().IsMatch(words) || (IsKey(words) && !PlainWord().IsMatch(words))) return "is a bare key";
        if (Placeholder().IsMatch(words)) return "has a placeholder that was not filled";
        return language == GlobalConfig.I18N_EN && Chinese().IsMatch(words) && !alwaysChinese.Contains(words)
            ? "is Chinese in English"
            : null;
    }

    private static string? BadFit(Text text)
    {
        if (text.Layout.IsCut) return "is cut: it doesn't fit into its box";
        return text.Layout.BreaksWord ? "is cut in the middle of a word" : null;
    }

    private static string? BadPlace(ShownGraphic shown, Text text)
    {
        var least = text.SceneObject.GetComponentAbove<KeyCap>() != null ? SmallestKey : SmallestLetter;
        var smallest = text.LetterAreas.Select(letter => shown.OnScreen(letter).Size.Y / Pixel).DefaultIfEmpty(least).Min();
        if (smallest < least - 0.05f) return FormattableString.Invariant($"is only {smallest:0.#} px high");

        var bounds = shown.OnScreen(text.Bounds);
        var hidden = (bounds.Size - ShownGraphic.Shared(bounds, shown.Window).Size) / Pixel;
        return !shown.Scrolls && MathF.Max(hidden.X, hidden.Y) > Slack ? "is cut by a mask or the edge of the screen" : null;
    }

    private static string? Overlap(ShownGraphic shown, Text text, List<ShownGraphic> above)
    {
        var bounds = ShownGraphic.Shared(shown.OnScreen(text.Bounds), shown.Window);
        foreach (var other in above)
        {
            if (other.Graphic is not Text otherText || !bounds.Touches(other.OnScreen(otherText.Bounds))) continue;

            var otherLetters = SeenLetters(other, otherText).ToList();
            var clashes = SeenLetters(shown, text)
                .SelectMany(letter => otherLetters.Select(otherLetter => ShownGraphic.Shared(letter, otherLetter)))
                .Where(clash => MathF.Min(clash.Size.X, clash.Size.Y) > Slack * Pixel);
            if (clashes.Any(clash => !above.Exists(cover => cover.Covers(bounds, clash.Center)))) return "overlaps " + Name(otherText);
        }
        return null;
    }

    private static IEnumerable<Area> SeenLetters(ShownGraphic shown, Text text) =>
        text.LetterAreas.Select(letter => ShownGraphic.Shared(shown.OnScreen(letter), shown.Window));

    private static bool IsKey(string words) =>
        TestTables.English.ContainsKey(words) || LanguageConfig.Instance.ui.Any(row => row.ID == words);

    private static IEnumerable<T> Active<T>() where T : Component =>
        Scenes.Roots.SelectMany(root => root.GetComponentsBelow<T>()).Where(component => component.IsActive);

    public static string Name(Text text) => Name(text, text.text);

    private static string Name(Component label, string words)
    {
        var path = new List<string>();
        for (var at = label.SceneObject; at != null && path.Count < 4; at = at.Parent) path.Insert(0, at.Name);
        return $"{string.Join('/', path)} \"{(words.Length > 40 ? words[..40] + "..." : words).ReplaceLineEndings(" ")}\"";
    }

    /// <summary>Finds text keys and ids that are shown in place of a text: "Bag_Title", "Item1013".</summary>
    [GeneratedRegex(@"^[A-Za-z][A-Za-z0-9]*(_[A-Za-z0-9]+)+$|^(Item|ShopItem|Skill|Buff)\d+$")]
    private static partial Regex KeyShape();

    /// <summary>Finds text keys that are a single word, such as "Bag". That word may also be the text.</summary>
    [GeneratedRegex("^([A-Z]?[a-z]+|[A-Z]+)$")]
    private static partial Regex PlainWord();

    [GeneratedRegex(@"\{\d(:[^}]*)?\}|<PlayerName>")]
    private static partial Regex Placeholder();

    [GeneratedRegex(@"[\u3000-\u9fff\uff00-\uffef]")]
    private static partial Regex Chinese();
}
