namespace KeepTheLamp;

/// <summary>A page of <see cref="ActivityListUI"/>. It keeps nothing, and is drawn anew with every answer of the server.</summary>
public abstract class ActivityPage : Component
{
    public abstract void Draw(ActivityListUI screen);
}
