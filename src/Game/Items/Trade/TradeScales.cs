namespace KeepTheLamp;

/// <summary>A pair of scales: the player's offer in the left pan, the trader's in the right.</summary>
public sealed class TradeScales : Component
{
    private const float SteepestDegrees = 13;
    private const float SwingSeconds = 0.55f;

    /// <summary>The pans hang on its ends.</summary>
    public Transform beam;
    public Transform playerPan;
    public Transform npcPan;
    public Text offeredTF;
    public Text askedTF;

    /// <summary>Below the player's pan.</summary>
    public Text ratioTF;

    /// <summary>Not every trader weighs the player's goods at their value.</summary>
    public void ShowRatio(float ratio) =>
        ratioTF.text = QuillBoxFacade.I18N.GetText("TradeNPCDialog_Mine") + (ratio is 0 or 1 ? "" : Invariant($"  ×{ratio}"));

    public void Show(Bargain bargain)
    {
        offeredTF.text = Invariant($"{bargain.Offered}");
        offeredTF.color = bargain.Mood == Bargain.Verdict.TooLittle ? Palette.Harm : bargain.IsDeal ? Palette.Better : Palette.Text;
        askedTF.text = Invariant($"{bargain.Asked}");

        // The tilt goes by the square root, so that a difference of one point can still be seen.
        var lead = (float)(bargain.Offered - bargain.Asked) / Math.Max(1, Math.Max(bargain.Offered, bargain.Asked));
        var degrees = Math.Sign(lead) * MathF.Sqrt(Math.Abs(lead)) * SteepestDegrees;
        this.KillTweens();
        this.TweenValue(() => beam.LocalAngle, Tilt, degrees, SwingSeconds).Ease(Ease.OutBack).Unscaled();
    }

    protected override void OnActive() => Tilt(0);

    private void Tilt(float degrees) => (beam.LocalAngle, playerPan.LocalAngle, npcPan.LocalAngle) = (degrees, -degrees, -degrees);
}
