namespace KeepTheLamp;

/// <summary>A place where a talk begins that is written into the radio log. It comes only once in a run.</summary>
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
