namespace KeepTheLamp;

/// <summary>Base of the pages of <see cref="ActivityListUI"/>. They are updated with every answer of the server.</summary>
public abstract class ActivityPage : Component
{
    public abstract void Draw(ActivityListUI screen);
}
