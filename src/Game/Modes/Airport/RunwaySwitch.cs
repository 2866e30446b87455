namespace KeepTheLamp;

/// <summary>The big switch beside Little Wei. It asks the same question as he does, whether the airport fight is to begin.</summary>
public sealed class RunwaySwitch : Component, IInteractiveable
{
    public float InteractiveRange => 1;

    public bool IsPlayUseInteractiveItemAnimation => false;

    public void Interactive(SceneObject user) => FinalFightManger.AskToBegin();
}
