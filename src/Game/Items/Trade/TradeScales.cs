namespace KeepTheLamp;

/// <summary>The scales that compare the two offers: the player's on the left, the trader's on the right.</summary>
public sealed class TradeScales : Component
{
    private const float SteepestDegrees = 13;
    private const float SwingSeconds = 0.55f;

    /// <summary>The beam with the two pans.</summary>
    public Transform beam;
    public Transform playerPan;
    public Transform npcPan;
    public Text offeredTF;
    public Text askedTF;

    /// <summary>The text below the player's pan.</summary>
    public Text ratioTF;

    /// <summary>Shows the factor by which the trader values the player's goods.</summary>
    public void ShowRatio(float ratio) =>
        ratioTF.text = QuillBoxFacade.I18N.GetText("TradeNPCDialog_Mine") + (ratio is 0 or 1 ? "" : Invariant($"  ×{ratio}"));

    public void Show(Bargain bargain)
    {
        offeredTF.text = Invariant($"{bargain.Offered}");
        offeredTF.color = bargain.Mood == Bargain.Verdict.TooLittle ? Palette.Harm : bargain.IsDeal ? Palette.Better : Palette.Text;
        askedTF.text = Invariant($"{bargain.Asked}");

        // By the square root, so that even a difference of one point is visible.
        var lead = (float)(bargain.Offered - bargain.Asked) / Math.Max(1, Math.Max(bargain.Offered, bargain.Asked));
        var degrees = Math.Sign(lead) * MathF.Sqrt(Math.Abs(lead)) * SteepestDegrees;
        this.KillTweens();
        this.TweenValue(() => beam.LocalAngle, Tilt, degrees, SwingSeconds).Ease(Ease.OutBack).Unscaled();
    }

    protected override void OnActive() => Tilt(0);

    private void Tilt(float degrees) => (beam.LocalAngle, playerPan.LocalAngle, npcPan.LocalAngle) = (degrees, -degrees, -degrees);
}
