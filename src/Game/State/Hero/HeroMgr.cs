namespace KeepTheLamp;

/// <summary>The hero of the story mode and what he carries.</summary>
public sealed partial class HeroMgr : Singleton<HeroMgr>
{
    public HeroData HeroDataInfo { get; } = new();
}
