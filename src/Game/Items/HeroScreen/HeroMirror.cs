namespace KeepTheLamp;

/// <summary>Shows the hero of the story mode in his clothes, with his best weapon.</summary>
public sealed class HeroMirror : Component
{
    private const float StageHeight = 3.3f;
    private static readonly Vector2 stagePlace = new(-1700, 0);

    public Image picture;

    private WeaponEffectReveal? stage;

    public void Show()
    {
        if (stage == null)
        {
            stage = WeaponEffectReveal.Create(stagePlace, picture, StageHeight);
            stage.SetShowMod(GlobalConfig.CHARACTER_DAVID);
        }
        stage.SceneObject.SetActive(true);
        stage.SetCloth(LookOf(EquipType.Hat), LookOf(EquipType.Clothes), LookOf(EquipType.BackPack));
        stage.SetStoryWeapon(HeroMgr.Instance.GetWeaponList().Values.MaxBy(weapon => weapon.fight));
    }

    protected override void OnInactive()
    {
        if (stage != null) stage.SceneObject.SetActive(false);
    }

    /// <summary>The name of the pictures for the garment in a slot, which is that of its icon.</summary>
    private static string? LookOf(EquipType slot) =>
        HeroMgr.Instance.GetEquipList().TryGetValue(slot, out var worn) ? StoryItem.Of(worn.id, BagItemType.Equip).Icon : null;
}
