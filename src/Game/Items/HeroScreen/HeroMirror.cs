namespace KeepTheLamp;

/// <summary>The hero of the story mode as he is dressed, with his best weapon in his hand.</summary>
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

    /// <summary>The pictures of a garment on him are called like its icon.</summary>
    private static string? LookOf(EquipType slot) =>
        HeroMgr.Instance.GetEquipList().TryGetValue(slot, out var worn) ? StoryItem.Of(worn.id, BagItemType.Equip).Icon : null;
}
