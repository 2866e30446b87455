namespace KeepTheLamp;

/// <summary>A place for a talk that goes into the radio log, and so is held once in a run.</summary>
public sealed class TutorialTalkCheck : TutorialTalkTrigger
{
    protected override void OnStart()
    {
        if (Current.Run.IsHaveTalkHistory(talkeKey)) SceneObject.Destroy();
    }

    protected override void Talk()
    {
        SceneObject.Destroy();
        Tools.Instance.HoldTalk(talkeKey);
    }
}
