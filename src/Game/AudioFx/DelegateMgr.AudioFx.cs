namespace KeepTheLamp;

public sealed partial class DelegateMgr
{
    public readonly Signal<int, bool, bool, Vector2> playHpChange = new();

    public readonly Signal<string, Vector2, float> playTextEffect = new();
}
