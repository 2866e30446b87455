using KeepTheLamp.Look;

// Each picture has a name: "look sounds out.png Sound/Fx/Gun" gives the words after the name to its maker.
var pictures = new Dictionary<string, Action<string[]>>
{
    ["scene"] = GamePicture.DrawScene,
    ["template"] = GamePicture.DrawTemplate,
    ["film"] = GamePicture.DrawFilm,
    ["art"] = GamePicture.DrawArt,
    ["sounds"] = SoundSheet.DrawEffects,
    ["music"] = SoundSheet.DrawMusic,
};

Log.Received += message => Console.WriteLine(message.Text);
if (args.Length > 0 && pictures.TryGetValue(args[0], out var draw)) draw(args[1..]);
else Console.WriteLine($"Say what to draw: {string.Join(", ", pictures.Keys)}");
