using KeepTheLamp.Look;

// Each picture has a name: "look sounds out.png Sound/Fx/Gun" gives the words after the name to its maker.
var pictures = new Dictionary<string, Action<string[]>>
{
    ["screens"] = ScreenPictures.Draw,
    ["scene"] = GamePicture.DrawScene,
    ["template"] = GamePicture.DrawTemplate,
    ["film"] = GamePicture.DrawFilm,
    ["clip"] = ClipStrip.Draw,
    ["art"] = GamePicture.DrawArt,
    ["sounds"] = SoundSheet.DrawEffects,
    ["music"] = SoundSheet.DrawMusic,
};

Log.Received.Add(Faults.Hear);
if (args.Length > 0 && pictures.TryGetValue(args[0], out var draw)) draw(args[1..]);
else Faults.Tell($"Say what to draw: {string.Join(", ", pictures.Keys)}");
