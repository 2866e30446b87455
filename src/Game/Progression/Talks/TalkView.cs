namespace KeepTheLamp;

/// <summary>Shows a talk: the hero's face on the left, that of another person on the right, and a bubble with the present line.</summary>
public sealed class TalkView : Component
{
    private const float SecondsBetweenTaps = 0.5f;
    private const float TurnSeconds = 0.18f;
    private const float ListenerSize = 0.88f;
    private const float NodDegrees = -5;
    private const float NodSeconds = 0.5f;

    public Image leftIcon;
    public Image rightIcon;
    public Text msgTF;
    public Text nameTF;

    /// <summary>The colour of the face that listens.</summary>
    public Color grayColor;

    /// <summary>The bubble, which is mirrored to point at the speaker.</summary>
    public Transform bg;

    /// <summary>The sign that a tap now shows the next line.</summary>
    public SceneObject nextMark;

    private string leftName = "";
    private string rightName = "";
    private double lineShownAt;

    /// <summary>Whether the line has been visible for a moment, so that a double tap doesn't skip it.</summary>
    public bool HasBeenRead => Time.RealNow - lineShownAt > SecondsBetweenTaps;

    public static Picture? Portrait(string speaker) => Resources.Load<Picture>($"{GlobalConfig.NPC_ICON_FOLDER_PATH}/HeadIcon_{speaker}");

    /// <param name="other">The name of the other portrait; empty when the hero talks to himself.</param>
    public void Meet(int hero, string other)
    {
        (leftName, rightName) = (Current.Hero.playerName, NameOf(other));
        leftIcon.picture = Portrait($"Player{hero}");
        rightIcon.SceneObject.SetActive(other != "");
        if (other != "") rightIcon.picture = Portrait(other);
        GetComponent<Animator>()!.Play("enter");
    }

    public void Say(string line, bool isLeft)
    {
        lineShownAt = Time.RealNow;
        Light(leftIcon, isLeft);
        Light(rightIcon, !isLeft);
        bg.LocalScale = new Vector2(isLeft ? 1 : -1, 1);

        nameTF.text = !isLeft ? rightName : leftName != "" ? leftName : QuillBoxFacade.I18N.GetText("GameTalk_You");
        nameTF.align = isLeft ? TextAlign.Left : TextAlign.Right;
        msgTF.text = line;
        msgTF.KillTweens();
        msgTF.Alpha = 0;
        msgTF.TweenAlpha(1, TurnSeconds).Unscaled();
    }

    protected override void OnFrame() => nextMark.SetActive(HasBeenRead);

    private static string NameOf(string speaker) => speaker switch
    {
        "" => "",
        "Player1" => QuillBoxFacade.I18N.GetText("Hero_RedGirl_Name"),
        "Player2" => QuillBoxFacade.I18N.GetText("Hero_Coach_Name"),
        _ => QuillBoxFacade.I18N.NameOf(speaker),
    };

    private void Light(Image face, bool speaks)
    {
        face.KillTweens();
        face.TweenColor(speaks ? Color.White : grayColor, TurnSeconds).Unscaled();
        face.Transform.KillTweens();
        face.Transform.LocalAngle = 0;
        if (speaks)
        {
            face.Transform.LocalScale = new Vector2(ListenerSize);
            face.Transform.ShakeAngle(NodDegrees, swings: 3, NodSeconds).Unscaled();
        }
        face.Transform.TweenScale(speaks ? 1 : ListenerSize, TurnSeconds).Ease(Ease.OutBack).Unscaled();
    }
}
