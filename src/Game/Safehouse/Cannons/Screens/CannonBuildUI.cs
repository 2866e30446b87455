/*
 * Lists the cannons that fit a platform and sends the player's choice to the server.
 * SetBuildPlatform must come first, since it stores the platform that the list and the order rely
 * on. It makes one CannonBuildItem per cannon and attaches the clicks: the card's button opens or
 * folds it through Choose, the price's button orders through OnClickBuild.
 */
namespace KeepTheLamp;

/// <summary>The choice of a cannon for a platform, to build it there or to replace another one.</summary>
public sealed class CannonBuildUI : BaseUI
{
    private const float Margins = 56;
    private const float WidthOfTheTitles = 600;

    public RectTransform window;
    public ObjectTemplate cannonBuildTemplate;
    public SceneObject scrollContent;
    public Text platformTxt;

    private SafeHouseWeaponPlatform weaponPlatform;
    private CannonBuildItem? selectItem;

    public void SetBuildPlatform(SafeHouseWeaponPlatform platform)
    {
        weaponPlatform = platform;
        platformTxt.text = DefendConfig.Instance.GetWeaponPlatformInfoById(platform.index)!.name;
        GenerateScroll();
    }

    // In each frame, since the window grows while a card opens.
    protected override void OnLateFrame()
    {
        var cards = scrollContent.GetComponent<HorizontalLayout>()!.PreferredWidth;
        // Cards 700 wide give a window of 756; cards 500 wide give 600, the minimum that the
        // titles need.
        window.Size = window.Size with { X = MathF.Max(WidthOfTheTitles, cards + Margins) };
    }

    private void GenerateScroll()
    {
        scrollContent.DestroyChildren();
        // The old cards are gone, so Choose must not fold one of them later.
        selectItem = null;
        var standing = DFServerDataMgr.Instance.GetWeaponId(weaponPlatform.index);
        var fitting = DefendConfig.Instance.ammunition.Where(cannon => cannon.Fits(weaponPlatform.index));
        // False sorts before true, so the standing cannon comes first; the sort is stable and
        // leaves the others in configuration order.
        foreach (var (place, cannon) in fitting.OrderBy(cannon => cannon.ID != standing).Index())
        {
            var item = cannonBuildTemplate.Copy(scrollContent, Vector2.Zero).GetComponent<CannonBuildItem>()!;
            item.SetWeaponId(weaponPlatform.index, cannon);
            // Keys follow the sorted place: the first card gets Digit1, the second Digit2.
            item.openKey.key = Key.Digit1 + place;
            item.openBtn.Clicked = () => OnClickItem(item);
            item.price.payBtn.Clicked = () => OnClickBuild(cannon);
        }
    }

    private void OnClickItem(CannonBuildItem item)
    {
        ButtonEvents.Play(SoundManger.FX.GUI_Click);
        // A click on the open card passes null, which folds it and leaves none chosen.
        Choose(item == selectItem ? null : item);
    }

    private void Choose(CannonBuildItem? item)
    {
        if (selectItem != null) selectItem.SetUnSelect();
        selectItem = item;
        if (item != null) item.SetSelect();
    }

    private void OnClickBuild(AmmunitionInfo cannon)
    {
        var row = DefendConfig.Instance.GetAmuunitionIndexByID(cannon.ID);
        if (weaponPlatform.haveWeapon) DFServerDataMgr.Instance.CannonReplaceReq(weaponPlatform.index, row);
        else DFServerDataMgr.Instance.BuildCannonReq(weaponPlatform.index, row, isFree: false);
        Close();
    }
}
