using System.Text;
using System.Text.Json.Nodes;

namespace KeepTheLamp.Tests.State.Saving;

/// <summary>What lies in the game's folder, what can happen to it, and what the player is told then.</summary>
internal static class PlayersFiles
{
    private const string Dialog = DialogConfig.CommonMsgOneBtnDialog;

    public static readonly Dictionary<string, Action<string>> Damages = new()
    {
        ["cut"] = file => Change(file, bytes => bytes[..(bytes.Length / 2)]),
        ["garbled"] = file => Change(file, bytes => [.. bytes.Select((value, at) => (byte)(at % 7 == 0 ? ~value : value))]),
        ["deleted"] = File.Delete,
    };

    public static string[] Files => Directory.GetFiles(App.DataFolder, "*", SearchOption.AllDirectories);

    private static string? Told => SceneObject.FindActive($"Wrap_{Dialog}/{Dialog}/Msg")?.GetComponent<Text>()?.text;

    public static string FileNamed(string name) => Files.Single(file => Path.GetFileName(file) == name);

    public static void AssertTold(string? key) => Assert.That(Told, Is.EqualTo(key == null ? null : QuillBoxFacade.I18N.GetText(key)));

    /// <summary>Changes what the last save says, as another version of the game would have written it.</summary>
    public static void ChangeSave(Action<JsonObject> change)
    {
        var seal = new Seal(Settings.Current.SavePassword);
        Change(FileNamed("save.data"), bytes =>
        {
            var record = JsonNode.Parse(seal.Open(bytes))!.AsObject();
            change(record);
            return seal.Close(Encoding.UTF8.GetBytes(record.ToJsonString())).ToArray();
        });
    }

    private static void Change(string file, Func<byte[], byte[]> change) => File.WriteAllBytes(file, change(File.ReadAllBytes(file)));
}
