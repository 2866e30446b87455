using System.Globalization;

namespace KeepTheLamp;

/// <summary>The buttons of a lift, from the lowest floor on.</summary>
public sealed class ElevatorChoiceFloorDialog : QBDialogBasic, IShow<int, int, int>
{
    public Text nowFloorTF;

    /// <summary>The parent of the buttons.</summary>
    public ToggleGroup toggleGroup;

    /// <summary>The keys of the floors above and below the ground, so that the key of a floor is its number.</summary>
    public Key[] keysUpwards = [], keysDownwards = [];

    /// <summary>The window is as wide as its buttons need.</summary>
    public float leastWidth = 460, widthOfButton = 76, margins = 90;

    private Action<SceneObject, int>? onChosen;
    private SceneObject? passenger;
    private int floorNow;
    private int basements;

    public void OnShow(int currentFloor, int floors, int basement)
    {
        (floorNow, basements) = (currentFloor, Math.Max(basement, 0));
        nowFloorTF.text =
            string.Format(CultureInfo.InvariantCulture, QuillBoxFacade.I18N.GetText("Dialog_ChoiceFloor_02"), Shown(currentFloor));

        var buttons = toggleGroup.SceneObject.Children;
        SceneObject.Rect.Size =
            SceneObject.Rect.Size with { X = Math.Max(leastWidth, Math.Min(floors, buttons.Count) * widthOfButton + margins) };
        foreach (var button in buttons)
        {
            var floor = FloorOf(button);
            button.SetActive(button.SiblingIndex < floors);
            button.GetComponent<Toggle>()!.isOn = floor == currentFloor;
            button.GetComponent<QBToggleChildSwap>()!.SetNum(Shown(floor));
            button.GetComponent<Shortcut>()!.key = (floor < 0 ? keysDownwards : keysUpwards).ElementAtOrDefault(Math.Abs(Shown(floor)) - 1);
        }
    }

    public void SetClickOkCallback(SceneObject targetUser, Action<SceneObject, int> callback) =>
        (passenger, onChosen) = (targetUser, callback);

    public void OnClickOkBtn()
    {
        var chosen = toggleGroup.Chosen;
        var floor = chosen != null ? FloorOf(chosen.SceneObject) : floorNow;
        if (floor != floorNow && passenger != null) onChosen?.Invoke(passenger, floor);
        CloseWithFX(SoundManger.FX.StairWalk);
    }

    /// <summary>The number of a floor as the player sees it: the ground floor is 1, the one below it -1.</summary>
    private static int Shown(int floor) => floor < 0 ? floor : floor + 1;

    private int FloorOf(SceneObject button) => button.SiblingIndex - basements;
}
