namespace KeepTheLamp;

/// <summary>A place where a talk begins when the hero first steps on it.</summary>
public class TutorialTalkTrigger : Component, ITriggerEnter
{
    public string talkeKey = "";

    public void OnTriggerEnter(Collider other)
    {
        if (other.Whole != PlayerObjectHolder.self) return;

        Destroy();
        Talk();
    }

    protected virtual void Talk() => Tools.Instance.OpenGameTalkDialog(talkeKey);
}
