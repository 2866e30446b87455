namespace KeepTheLamp;

/// <summary>Keeps the canvas of its object as high as it was designed on wide screens, and as wide on the others.</summary>
public sealed class MatchScreen : Component
{
    protected override void OnStart() => GetComponent<Canvas>()!.match = Tools.Instance.GetMatchSceenAdjustor();
}
