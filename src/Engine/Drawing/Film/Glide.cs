namespace KeepTheLamp.Engine;

/// <summary>Moves, turns or grows an object during a part of a film, from where its template has put it.</summary>
public sealed class Glide : Component, IFilmed
{
    /// <summary>Seconds of the film.</summary>
    public float from;

    public float until;

    /// <summary>How far it goes.</summary>
    public Vector2 move;

    /// <summary>How many times larger it gets.</summary>
    public float grow = 1;

    /// <summary>By how many degrees it turns.</summary>
    public float turn;

    public Ease ease = Ease.InOutSine;

    private float gone;

    // Adds only the change since the last picture, so that several glides can work on one object.
    void IFilmed.Show(float time, float? next)
    {
        var share = ease.Apply(Math.Clamp((time - from) / (until - from), 0, 1));
        Transform.LocalPosition += move * (share - gone);
        Transform.LocalScale *= (1 + (grow - 1) * share) / (1 + (grow - 1) * gone);
        Transform.LocalAngle += turn * (share - gone);
        gone = share;
    }
}
