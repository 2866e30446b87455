/*
 * Builds a StateMachine from XML text in two steps. Gather collects the elements of the file and
 * of those it includes in parts, and the outermost attributes in settings. Build then makes
 * pieces, parameters, clips, states and layers, in that order, since later kinds refer to earlier
 * ones by name. A FormatException within an element is logged by MachineElement.Read and costs
 * only what was still to be read of it, so the machine may come back incomplete. The fields gather
 * one machine, so each reading needs a new reader.
 */
using System.Text;

namespace KeepTheLamp.Engine;

/// <summary>Reads ".anim" files. Their format is described in docs/animation.md.</summary>
internal sealed class MachineReader
{
    public const string Extension = ".anim";

    private static readonly string[] parameterKinds = ["Bool", "Int", "Float"];

    private readonly StateMachine machine = new();
    private readonly List<MachineElement> parts = [];
    private readonly HashSet<string> files = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>The attributes of the outermost elements: those of a file hold over those of the files that it includes.</summary>
    private readonly Dictionary<string, string> settings = [];

    /// <exception cref="FormatException">The file is no XML.</exception>
    public static StateMachine Read(string path, byte[] bytes)
    {
        var reader = new MachineReader();
        // Gather runs outside the catch in MachineElement.Read, so a main file that is no XML
        // throws to the caller; a fault in Build, such as an unknown start, is only logged.
        reader.Gather(path, Encoding.UTF8.GetString(bytes)).Read(_ => reader.Build());
        return reader.machine;
    }

    private static T Find<T>(string what, string name, List<T> known, Func<T, string> nameOf) =>
        known.Find(one => nameOf(one) == name)
            ?? throw new FormatException($"there is no {what} \"{name}\"" + Nearest.Hint(name, known.Select(nameOf)));

    private static AnimationCall[] Calls(MachineElement state, string attribute) =>
        [.. state.Words(attribute).Select(text => new AnimationCall(text))];

    private MachineElement Gather(string path, string text)
    {
        // Noted before the parts are read, so that files which include each other in a circle come
        // to an end at the check in Include.
        files.Add(path);
        var root = MachineElement.Parse(path + Extension, text);
        root.Allow("root", "start", "next", "blend");
        root.AllowParts(["Include", "Piece", .. parameterKinds, "Pose", "Clip", "State", "Layer"]);
        foreach (var part in root.Parts)
        {
            // An element of the same kind and name as an earlier one replaces it.
            var earlier = parts.FindIndex(known => known.Kind == part.Kind && known.Name == part.Name && part.Name != "");
            // An included file is gathered at the place of its Include, so elements after it can
            // replace its own. The replacement takes over the old place in the list, which counts:
            // of several states called for, Playback takes the first.
            if (part.Kind == "Include") part.Read(Include);
            else if (earlier >= 0) parts[earlier] = part;
            else parts.Add(part);
        }
        foreach (var (name, value) in root.Attributes) settings[name] = value;
        return root;
    }

    private void Include(MachineElement include)
    {
        include.Allow("machine");
        var path = include.Text("machine");
        if (files.Contains(path)) return;
        Gather(path, Resources.ReadText(path, Extension) ?? throw new FormatException(Resources.WhyMissing(typeof(StateMachine), path)));
    }

    private void Build()
    {
        machine.Root = settings.GetValueOrDefault("root", "");
        ReadAll("Piece", ReadPiece);
        foreach (var kind in parameterKinds) ReadAll(kind, ReadParameter);
        // A clip may use a pose that stands further down, since the poses are collected before the
        // first clip is read.
        var clips = new ClipReader(machine, parts.FindAll(part => part.Kind == "Pose"));
        ReadAll("Clip", clip => machine.Clips.Add(clips.Read(clip)));

        // The states are first made with only their names, so that "next" and "from" in ReadState
        // can name states that come later.
        ReadAll("State", state => machine.States.Add(new AnimationState(state.Name)));
        // Each clip without a state gets one of its name, so that a simple machine needs no State elements.
        foreach (var clip in machine.Clips.Where(clip => machine.FindState(clip.Name) is null))
            machine.States.Add(new AnimationState(clip.Name) { Choices = [new ClipChoice(clip, [])] });
        ReadAll("State", ReadState);
        ReadAll("Layer", ReadLayer);
        if (settings.TryGetValue("start", out var start)) machine.Start = State(start);
    }

    private void ReadAll(string kind, Action<MachineElement> read)
    {
        foreach (var part in parts.Where(part => part.Kind == kind)) part.Read(read);
    }

    private void ReadPiece(MachineElement piece)
    {
        piece.Allow("name", "path", "pin", "bends");
        var shin = Earlier("bends");
        // The bent piece is the shin, and its pin is the thigh; without one, BecomeFootOf would do
        // nothing.
        if (shin is { } index && machine.Pieces[index].Pin is null) throw new FormatException("what it bends is pinned to nothing");
        machine.Pieces.Add(new AnimatedPiece(piece.Name, piece.Text("path", piece.Name), Earlier("pin")) { Bends = shin });

        // Only pieces already added are searched, so a pin has a lower index than what is pinned
        // to it. Puppet relies on this: it makes and shows the limbs in that order.
        int? Earlier(string attribute) => piece.Has(attribute)
            ? machine.Pieces.IndexOf(Find("earlier piece", piece.Text(attribute), machine.Pieces, known => known.Name))
            : null;
    }

    private void ReadParameter(MachineElement element)
    {
        element.Allow("name", "value", "names");
        var parameter = new AnimationParameter(element.Name, IsTrigger: false, 0, element.Words("names"));
        machine.Parameters.Add(parameter with { First = parameter.Parse(element.Text("value", "0")) });
    }

    private void ReadState(MachineElement element)
    {
        element.Allow("name", "clip", "trigger", "if", "from", "waits", "yields", "final", "next", "blend", "enter", "exit");
        var state = State(element.Name);
        // An undeclared trigger exists from here on: conditions of this state and later ones can
        // name it.
        if (element.Has("trigger")) state.Trigger = Trigger(element.Text("trigger"));
        state.Conditions = Conditions(element);
        state.From = Array.ConvertAll(element.Words("from"), State);
        (state.Waits, state.Yields, state.IsFinal) = (element.Flag("waits"), element.Flag("yields"), element.Flag("final"));
        state.Blend = FieldValue.Number(element.Text("blend", settings.GetValueOrDefault("blend", "0")));
        (state.OnEnter, state.OnExit) = (Calls(element, "enter"), Calls(element, "exit"));
        // A state "run" without a clip or parts plays the clip "run"; with Play elements and no
        // clip it has none when no condition holds.
        state.Choices = Choices(element, element.Text("clip", element.Parts.Any() ? "" : element.Name));
        // An empty "next" on the element switches off the default of the file.
        if (element.Text("next", settings.GetValueOrDefault("next", "")) is not "" and var next) state.Next = State(next);
    }

    private void ReadLayer(MachineElement layer)
    {
        layer.Allow("name", "clip", "in", "adds", "weight");
        int? weight = layer.Has("weight") ? ParameterTest.IndexOf(layer.Text("weight"), machine) : null;
        var states = Array.ConvertAll(layer.Words("in"), State);
        machine.Layers.Add(new AnimationLayer(Choices(layer, layer.Text("clip")), states, layer.Flag("adds"), weight));
    }

    /// <param name="otherwise">The clip for when no condition holds; empty for none.</param>
    private ClipChoice[] Choices(MachineElement owner, string otherwise)
    {
        owner.AllowParts("Play");
        var choices = new List<ClipChoice>();
        foreach (var play in owner.Parts.Where(part => part.Kind == "Play"))
        {
            play.Allow("clip", "if", "speed");
            play.Read(_ => choices.Add(new(Clip(play.Text("clip")), Conditions(play), play.Number("speed", 1))));
        }
        // Added last, because Choose takes the first that fits and this one always does.
        if (otherwise != "") choices.Add(new ClipChoice(Clip(otherwise), []));
        return [.. choices];
    }

    /// <summary>Triggers aren't declared: the first state that names one adds it.</summary>
    private int Trigger(string name)
    {
        // A name already declared as a Bool stays one: Playback clears it when it sets off the
        // state, but ResetTriggers passes over it.
        if (machine.IndexOfParameter(name) < 0) machine.Parameters.Add(new AnimationParameter(name, IsTrigger: true, 0, []));
        return machine.IndexOfParameter(name);
    }

    private ParameterTest[] Conditions(MachineElement element) => ParameterTest.ParseAll(element.Text("if"), machine);

    private AnimationState State(string name) => Find("state", name, machine.States, state => state.Name);

    private AnimationClip Clip(string name) => Find("clip", name, machine.Clips, clip => clip.Name);
}
