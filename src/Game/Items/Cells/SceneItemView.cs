using System.Globalization;

namespace KeepTheLamp;

/// <summary>The button of an item that the hero can use in a fight of the story mode.</summary>
public sealed class SceneItemView : Component
{
    /// <summary>How many more of an item a fight allows while a pass is valid.</summary>
    private const int MoreWithCard = 5;

    public Image icon;

    /// <summary>The cover that shrinks until the next use is possible.</summary>
    public Image mask;
    public Text num;
    public Image quality;

    private int id = -1;
    private int count;
    private BagItem? bagItem;

    /// <summary>Whether the item was pressed during a blow, which is finished first.</summary>
    private bool isNext;

    public int Id
    {
        get => id;
        set
        {
            id = value;
            bagItem = BagMgr.Instance.GetItemInfoById(value);
            Redraw();
        }
    }

    public void Reset()
    {
        bagItem = null;
        Redraw();
    }

    /// <summary>Shows that nothing can be used for so many seconds.</summary>
    public void UpdateMask(int seconds)
    {
        mask.isTouchable = true;
        mask.fillAmount = 1;
        mask.KillTweens();
        mask.TweenFill(0, seconds).Ease(Ease.Linear).Then(() => mask.isTouchable = false);
    }

    protected override void OnCreate()
    {
        ButtonEvents.Bind(icon.GetComponent<Button>()!, Use, SoundManger.FX.NONE);
        mask.fillAmount = 0;
        mask.isTouchable = false;
        Reset();
    }

    protected override void OnActive() => Listen(DelegateMgr.Instance.userItemSuccess, UpdateCount);

    protected override void OnFrame()
    {
        if (!isNext || !GameVariable.IsAttackFinish) return;

        isNext = false;
        // Covered, if another item was pressed during the same blow.
        if (bagItem != null && !mask.isTouchable) DelegateMgr.Instance.userItem.Send(id);
    }

    private void UpdateCount(int usedId)
    {
        if (usedId != id || bagItem == null) return;

        num.text = (--count).ToString(CultureInfo.InvariantCulture);
        if (count > 0) return;
        Reset();
        HeroMgr.Instance.RemoveItem(id);
    }

    private void Redraw()
    {
        var item = bagItem?.config;
        foreach (var part in (Graphic[])[icon, num]) part.SceneObject.SetActive(item != null);
        quality.SceneObject.SetActive(item is { level: > 0 });
        if (item == null) return;

        icon.picture = ItemArt.Icon(item.icon);
        quality.picture = ItemArt.Frame(item.level);
        count = Math.Min(bagItem!.count, item.Limit + (MYCardMgr.Instance.HasAnyCard ? MoreWithCard : 0));
        num.text = count.ToString(CultureInfo.InvariantCulture);
    }

    private void Use()
    {
        // Items that mend weapons are checked first. If one would be wasted, the player is asked, and the answer uses it.
        if (bagItem?.config is { confirm: 1 } && !ItemMgr.Instance.CheckCanUseItem(id)) return;
        if (bagItem?.config is { } item && StoryFood.Heals(item) && Current.Hero.Hp == Current.Hero.maxHp)
            GUIFlyMsgManger.Say("Hud_Item_NotHurt");
        else if (GameVariable.IsAttackFinish) DelegateMgr.Instance.userItem.Send(id);
        else isNext = true;
    }
}
