using System.Reflection;

namespace KeepTheLamp.Tests.ScreenCheck;

/// <summary>A screen, dialog or scene at one moment of play: a method with a <see cref="ScreenStateAttribute"/>.</summary>
public sealed class ScreenState(string name, Action<LoggedInGame> open)
{
    /// <summary>After this time a screen that opens has stopped moving.</summary>
    private const float Opening = 0.5f;

    private const BindingFlags Methods = BindingFlags.Static | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly string[] screenFolders = ["Scenes/", "Prefab/GUI/Dialogs/", "ServerGame/Prefabs/Dialog/"];

    public static IReadOnlyList<ScreenState> All { get; } =
    [
        .. typeof(ScreenState).Assembly.GetTypes()
            .SelectMany(type => type.GetMethods(Methods | BindingFlags.DeclaredOnly))
            .Where(method => method.IsDefined(typeof(ScreenStateAttribute)))
            .Select(
                method => new ScreenState(method.Name, game => method.Invoke(null, BindingFlags.DoNotWrapExceptions, null, [game], null)))
            .OrderBy(state => state.Name, StringComparer.Ordinal),
    ];

    public string Name => name;

    private string Shows => name.Split('_')[0];

    /// <summary>Screens, dialogs and scenes of the content that have no state, and states that share a name.</summary>
    public static IEnumerable<string> FindGaps()
    {
        foreach (var file in Resources.Folder.Files.Where(IsScreen))
        {
            var path = Path.ChangeExtension(file, null);
            var screen = UIPath.Path.FirstOrDefault(known => known.Value == path).Key ?? Path.GetFileName(path);
            if (All.All(state => state.Shows != screen))
                yield return $"{file} has no state: write \"[ScreenState] public static void {screen}(LoggedInGame game)\", see docs/screens.md";
        }
        foreach (var same in All.GroupBy(state => state.Name).Where(same => same.Count() > 1))
            yield return $"Two states are called {same.Key}";
    }

    public void Open(LoggedInGame game)
    {
        open(game);
        game.WaitForServer().Step(Opening);
    }

    /// <summary>Plays a new game up to this state, and says all that is wrong with it.</summary>
    /// <param name="look">Called while the state is on the screen.</param>
    public List<string> Check(string language, int width = 1280, int height = 720, Action? look = null)
    {
        var faults = new List<string>();
        Log.Received.Add(Hear);
        try
        {
            using var game = new LoggedInGame(language, width, height);
            Open(game);
            if (Scenes.Current != Shows && SceneObject.FindActive(Shows) == null) faults.Add($"\"{Shows}\" is not on the screen");
            faults.AddRange(TextCheck.FindFaults(language));
            look?.Invoke();
            faults.AddRange(ListenerCheck.LeaveAndFindFaults(game));
        }
        catch (Exception fault)
        {
            faults.Add(fault.ToString());
        }
        Log.Received.Remove(Hear);
        return [.. faults.Distinct()];

        void Hear(LogMessage message)
        {
            if (message.Kind is not (LogKind.Info or LogKind.Warning)) faults.Add("logs " + message.Text);
        }
    }

    public static bool IsScreen(string file) =>
        file.EndsWith(".xml", StringComparison.Ordinal) && screenFolders.Contains(file[..(file.LastIndexOf('/') + 1)]);
}
