/*
 * Read sorts the parts of a Clip element by time and lets ReadKey add each key to the lists of the
 * pieces it names; the lists then become tracks, with times as shares of the length. PiecesOf
 * merges named poses with the key's own attributes, and With applies the words one by one. The
 * shared machine is altered on the way: undeclared pieces are added and Changes is filled.
 * Declared pieces must be there before the first clip is read, or their names would be taken for
 * paths.
 */
namespace KeepTheLamp.Engine;

/// <summary>Turns the keys of a clip, each a pose of many pieces, into one track for each piece.</summary>
internal sealed class ClipReader(StateMachine machine, List<MachineElement> poses)
{
    private static readonly string[] keyAttributes = ["at", "hold", "ease", "pose", "name"];
    private static readonly string[] poseWords = ["x", "y", "scale", "depth", "alpha", "color", "active", "picture"];

    public AnimationClip Read(MachineElement clip)
    {
        clip.Allow("name", "length", "loop", "stride", "ease");
        clip.AllowParts("Key", "Event");
        var isLoop = clip.Flag("loop");
        var last = clip.Parts.Select(part => part.Number("at") + part.Number("hold")).DefaultIfEmpty().Max();
        var length = clip.Number("length", last > 0 ? last : 1);
        // Times are divided by the length, so it can't be 0; the small margin allows for rounding
        // in the sums of "at" and "hold".
        if (length <= 0 || last > length * 1.0001f) throw new FormatException("it is too short for its keys and events");

        var ease = clip.Text("ease", nameof(Ease.InOutSine));
        var keys = new SortedDictionary<int, List<Track.Key>>();
        var events = new List<(float, AnimationCall)>();
        // ReadKey needs rising times, and Playback walks the events by index and stops at the
        // first that is not due yet. OrderBy keeps parts of the same moment in file order.
        foreach (var part in clip.Parts.OrderBy(part => part.Number("at")))
        {
            if (part.Kind == "Key") part.Read(key => ReadKey(key, length, key.Text("ease", ease), keys));
            if (part.Kind != "Event") continue;
            part.Allow("at", "call");
            events.AddRange(part.Words("call").Select(call => (part.Number("at") / length, new AnimationCall(call))));
        }
        // Closing a loop with keys at 0.25 and 0.75 gives -0.25, 0.25, 0.75 and 1.25, so that each
        // moment of the round lies between two keys.
        Track[] tracks = [.. keys.Select(piece => new Track(piece.Key, isLoop ? Closed(piece.Value) : [.. piece.Value]))];
        return new AnimationClip(clip.Name, length, isLoop, clip.Number("stride"), tracks, [.. events]);
    }

    /// <summary>In a loop the last key leads on to the first.</summary>
    private static Track.Key[] Closed(List<Track.Key> keys) =>
        [keys[^1] with { At = keys[^1].At - 1 }, .. keys, keys[0] with { At = keys[0].At + 1 }];

    /// <summary>One word of "-8 x=0.25 alpha=0": a bare number is the angle.</summary>
    private static (Track.Key, PieceChanges) With(Track.Key key, string word)
    {
        var (pose, look) = (key.Pose, key.Appearance);
        return word.Split('=', 2) switch
        {
            [var angle] => Posed(pose with { Angle = FieldValue.Number(angle) }, PieceChanges.Angle),
            ["x", var x] => Posed(pose with { Offset = pose.Offset with { X = FieldValue.Number(x) } }, PieceChanges.Position),
            ["y", var y] => Posed(pose with { Offset = pose.Offset with { Y = FieldValue.Number(y) } }, PieceChanges.Position),
            ["scale", var scale] => Posed(pose with { Scale = FieldValue.Pair(scale) }, PieceChanges.Scale),
            ["depth", var depth] => Posed(pose with { Depth = FieldValue.Number(depth) }, PieceChanges.Depth),
            ["alpha", var alpha] => Dressed(look with { Alpha = FieldValue.Number(alpha) }, PieceChanges.Alpha),
            ["color", var color] => Dressed(look with { Color = Color.Parse(color) }, PieceChanges.Color),
            ["active", var active] => Dressed(look with { IsActive = (bool)FieldValue.Parse(typeof(bool), active) }, PieceChanges.Active),
            ["picture", var art] => Dressed(look with { Picture = (Picture)FieldValue.Parse(typeof(Picture), art) }, PieceChanges.Picture),
            var other => throw new FormatException($"a pose has no \"{other[0]}\"" + Nearest.Hint(other[0], poseWords)),
        };

        (Track.Key, PieceChanges) Posed(Pose changed, PieceChanges change) => (key with { Pose = changed }, change);

        (Track.Key, PieceChanges) Dressed(Appearance changed, PieceChanges change) => (key with { Appearance = changed }, change);
    }

    private void ReadKey(MachineElement element, float length, string ease, SortedDictionary<int, List<Track.Key>> keys)
    {
        var easing = ease == "Jump" ? null : (Ease?)FieldValue.Parse(typeof(Ease), ease);
        var rest = new Track.Key(element.Number("at") / length, Pose.Rest, default, easing);
        foreach (var (name, text) in PiecesOf(element))
        {
            var piece = IndexOfPiece(name);
            // Each key starts from rest, not from the key before: after "-8 x=0.25", a key that
            // says only "5" leads x back to 0.
            var key = rest;
            foreach (var word in MachineElement.Split(text))
            {
                (key, var change) = With(key, word);
                // A limb writes only what is noted here, whichever clip plays. So what one clip
                // moves returns to rest in another that doesn't mention it.
                machine.Pieces[piece].Changes |= change;
            }

            if (!keys.TryGetValue(piece, out var track)) keys[piece] = track = [];
            // With a length of 2, a key at 0.5 held for 0.5 leaves 0.25 and 0.5 in the track; a
            // next key at 0.8 comes to 0.4 and is refused.
            if (track.Count > 0 && track[^1].At > key.At + 1e-4f) throw new FormatException($"\"{name}\" is still held by the key before");
            track.Add(key);
            // The same key twice keeps the pose unchanged between the two moments.
            if (element.Has("hold")) track.Add(key with { At = key.At + element.Number("hold") / length });
        }
    }

    /// <summary>Those of the named poses that a key uses, then its own.</summary>
    private Dictionary<string, string> PiecesOf(MachineElement key)
    {
        var used = key.Words("pose").Select(name => poses.Find(pose => pose.Name == name)
            ?? throw new FormatException($"there is no pose \"{name}\"" + Nearest.Hint(name, poses.Select(pose => pose.Name))));
        var pieces = new Dictionary<string, string>();
        // The last text for a name replaces the whole earlier one: if a pose says "-8 x=0.25" and
        // the key "5", the x is gone.
        foreach (var (name, text) in used.Append(key).SelectMany(element => element.Attributes))
        {
            if (!keyAttributes.Contains(name)) pieces[name] = text;
        }
        return pieces;
    }

    /// <summary>A name that no Piece element has declared is the path of an object, with dots for its slashes.</summary>
    private int IndexOfPiece(string name)
    {
        // New pieces go to the end, so the indexes that earlier tracks hold stay valid.
        if (!machine.Pieces.Exists(piece => piece.Name == name))
            machine.Pieces.Add(new AnimatedPiece(name, name == "self" ? "" : name.Replace('.', '/')));
        return machine.Pieces.FindIndex(piece => piece.Name == name);
    }
}
