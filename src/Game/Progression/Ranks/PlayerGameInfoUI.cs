using Pb;

namespace KeepTheLamp;

/// <summary>Shows a player from the rankings, with clothes, weapons and values.</summary>
public sealed class PlayerGameInfoUI : BaseUI
{
    private const float StageHeight = 3.1f;

    // Far from the scene, so that only the camera of this screen sees the figure.
    private static readonly Vector2 stagePlace = new(-1000, 0);

    /// <summary>Name, health, stamina, food, attack, speed.</summary>
    public Text[] infoTxtList = [];

    /// <summary>Hat, clothes, bag.</summary>
    public ItemIcon[] equipIconList = [];

    public ItemIcon[] weaponIconList = [];
    public Image rawImg;

    private WeaponEffectReveal? weaponEffectReveal;

    public void SetPlayerInfo(PlayerGameData player)
    {
        string[] values = [player.Name, $"{player.Hp}", $"{player.Energe}", $"{player.Hunger}", $"{player.EquipATK}", $"{player.Speed}"];
        foreach (var (label, value) in infoTxtList.Zip(values)) label.text = value;

        string?[] worn = [OrNone(player.Heat), OrNone(player.Cloth), OrNone(player.Bag)];
        foreach (var (cell, metaID) in equipIconList.Zip(worn)) Show(cell, metaID, 0);
        foreach (var (index, cell) in weaponIconList.Index())
        {
            var weapon = player.Weapon.ElementAtOrDefault(index);
            Show(cell, OrNone(weapon?.MetaID), weapon?.Level ?? 0);
        }

        var held = player.Weapon.FirstOrDefault(weapon => weapon.MetaID != "");
        if (weaponEffectReveal == null) weaponEffectReveal = WeaponEffectReveal.Create(stagePlace, rawImg, StageHeight);
        weaponEffectReveal.SetShowMod(player.Charactor);
        weaponEffectReveal.SetWeaponOld(held?.MetaID, held?.Level ?? 0);
        weaponEffectReveal.SetCloth(worn[0], worn[1], worn[2]);
    }

    protected override void OnInactive()
    {
        if (weaponEffectReveal != null) weaponEffectReveal.SceneObject.Destroy();
        (weaponEffectReveal, rawImg.picture) = (null, null);
    }

    private static string? OrNone(string? metaID) => string.IsNullOrEmpty(metaID) ? null : metaID;

    /// <summary>Shows one slot. An empty one has no plus sign, since it belongs to another player.</summary>
    private static void Show(ItemIcon cell, string? metaID, int reformLv)
    {
        cell.bg.isTouchable = metaID != null;
        if (metaID == null)
        {
            cell.SetAsEmpty();
            return;
        }
        cell.DisplayAsEquipmentIcon(metaID, reformLv);
        cell.SetClickDetail(metaID, reformLv);
    }
}
