/*
 * Fills one cannon card and folds or unfolds it. SetWeaponId writes the texts and picture, sets
 * the lock marks and ends folded; after that the owning screen calls SetSelect and SetUnSelect.
 * Both go through ShowBuildPart, which stops a running width animation before the width is set
 * anew. The card holds no click handlers of its own: CannonBuildUI attaches them to openBtn and to
 * the price's button.
 */
namespace KeepTheLamp;

/// <summary>
/// The card of a cannon that can be built on a platform. The chosen card opens, with the cannon's values, its price and the button.
/// </summary>
public sealed class CannonBuildItem : Component
{
    private const float SecondsToUnfold = 0.3f;

    public RectTransform infoRectTrans, buildRectTrans;
    public Button openBtn;
    public Shortcut openKey;
    public SceneObject select;
    public SceneObject Cover, curWeaponTxt, lockTxt;
    public Image weaponImg;
    public Text nameTxt, descTxt, aimTxt, lvTxt, buildText;
    public CannonValues values;
    public CannonPrice price;

    public enum LockType { Unlock, CurWeapon, Lock }

    public string metaID { get; private set; } = "";

    public void SetWeaponId(int platformIndex, AmmunitionInfo cannon)
    {
        var (server, texts) = (DFServerDataMgr.Instance, LanguageConfig.Instance);
        var standing = server.GetWeaponId(platformIndex);
        // A cannon with no recorded level on this platform is shown at level 1, not 0.
        var level = Math.Max(1, server.GetCannonLvHistoryByIndex(platformIndex, cannon.ID));
        // The needed house level itself is enough: with Lock 3, house 2 is locked and house 3 is
        // not.
        var isLocked = DFGameMgr.Instance.GetCurrentSafeInfo()!.house < cannon.Lock;

        SceneObject.Name = metaID = cannon.ID;
        // The standing cannon is tested first, so it is marked as current even if the house level
        // would lock it.
        SetLockType(standing == cannon.ID ? LockType.CurWeapon : isLocked ? LockType.Lock : LockType.Unlock);
        weaponImg.picture = CannonArt.Picture(cannon);
        (nameTxt.text, lvTxt.text) = (cannon.name, CannonArt.Level(level));
        descTxt.text = isLocked
            ? string.Format(texts.GetUIStr("DefendUI17"), DefendConfig.Instance.GetSafeZoneInfoByModLv(cannon.Lock)?.name)
            : CannonArt.Description(cannon);
        aimTxt.text = CannonArt.Aim(cannon);
        buildText.text = texts.GetUIStr(standing == "" ? "DefendUI1" : "DefendUI14");
        values.Show(cannon, level);
        price.Show(server.PriceToPut(platformIndex, cannon));
        SetUnSelect();
    }

    public void SetSelect()
    {
        ShowBuildPart(true);
        // The open width reaches the right end of the build part: its X offset plus its own width.
        var unfolded = SceneObject.Rect.SizeDelta with { X = buildRectTrans.AnchoredPosition.X + buildRectTrans.Size.X };
        SceneObject.Rect.TweenSize(unfolded, SecondsToUnfold).Ease(Ease.OutCirc).Unscaled();
        ButtonEvents.Play(SoundManger.FX.GUI_open);
    }

    public void SetUnSelect()
    {
        ShowBuildPart(false);
        SceneObject.Rect.SizeDelta = SceneObject.Rect.SizeDelta with { X = infoRectTrans.Size.X };
    }

    private void ShowBuildPart(bool isShown)
    {
        // Without this, an opening animation still under way would widen a card that was just
        // folded.
        SceneObject.Rect.KillTweens();
        buildRectTrans.SceneObject.SetActive(isShown);
        select.SetActive(isShown);
    }

    private void SetLockType(LockType type)
    {
        openBtn.interactable = type == LockType.Unlock;
        Cover.SetActive(type != LockType.Unlock);
        curWeaponTxt.SetActive(type == LockType.CurWeapon);
        lockTxt.SetActive(type == LockType.Lock);
    }
}
