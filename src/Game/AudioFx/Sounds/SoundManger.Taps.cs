namespace KeepTheLamp;

/// <summary>Plays one sound for each tap. A button and the dialogs that it opens and closes may all ask for one.</summary>
public sealed partial class SoundManger
{
    private (int Frame, FX Sound) lastAnswer = (-1, FX.NONE);
    private int lastSoundFrame = -1;

    /// <summary>Plays a sound for this tap, unless the same one was played already, or it is a mere click after another sound.</summary>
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

    /// <summary>Plays a click if the player has used a button that has no sound of its own.</summary>
    protected override void OnLateFrame()
    {
        if (Pointers.ClickFrame == Time.FrameCount && lastSoundFrame != Time.FrameCount) AnswerTap(FX.GUI_Click);
    }
}
