namespace KeepTheLamp;

/// <summary>A button, the dialog that it opens and the one that it closes may all answer the same tap.</summary>
public sealed partial class SoundManger
{
    private (int Frame, FX Sound) lastAnswer = (-1, FX.NONE);
    private int lastSoundFrame = -1;

    /// <summary>Nobody wants to hear one sound twice, nor a click together with something that says more.</summary>
    public void AnswerTap(FX fx)
    {
        if (fx == FX.NONE || (lastAnswer.Frame == Time.FrameCount && (fx == FX.GUI_Click || fx == lastAnswer.Sound))) return;

        lastAnswer = (Time.FrameCount, fx);
        PlayFX(fx);
    }

    public void RefuseTap()
    {
        if (!IsSilent) Play(clips.FindOrComplain("GUI_refuse"), volume: 1f);
    }

    /// <summary>No button or tab is mute: one that has started no sound of its own clicks.</summary>
    protected override void OnLateFrame()
    {
        if (Pointers.ClickFrame == Time.FrameCount && lastSoundFrame != Time.FrameCount) AnswerTap(FX.GUI_Click);
    }
}
