/*
 * Compares the hero's number in each frame but loads a picture only when it differs; shown begins
 * as null, so the first frame loads one.
 */
namespace KeepTheLamp;

/// <summary>Shows the face of the present hero.</summary>
public sealed class HeroPortrait : Component
{
    private int? shown;

    protected override void OnFrame()
    {
        var hero = GlobalConfig.IsStoryMode ? HeroMgr.Instance.HeroConfigId : Current.Run.playerCharacterType;
        if (hero == shown) return;
        shown = hero;
        GetComponent<Image>()!.picture = Resources.Load<Picture>($"Img/Npc/HeadIcon_Player{hero}");
    }
}
