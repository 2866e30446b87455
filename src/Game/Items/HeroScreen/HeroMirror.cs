namespace KeepTheLamp;

/// <summary>The hero of the story mode as he is dressed, with his best weapon in his hand.</summary>
public sealed class HeroMirror : Component
{
    private const float StageHeight = 3.3f;
    private static readonly Vector2 stagePlace = new(-1700, 0);

    public Image picture;

    /// <summary>What garments look like on him: one item of the survival game for each quality.</summary>
    public string[] hats = [], coats = [], packs = [];

    private WeaponEffectReveal? stage;

    public void Show()
    {
        if (stage == null)
        {
            stage = WeaponEffectReveal.Create(stagePlace, picture, StageHeight);
            stage.SetShowMod(GlobalConfig.CHARACTER_DAVID);
        }
        stage.SceneObject.SetActive(true);
        stage.SetCloth(LookOf(EquipType.Hat, hats), LookOf(EquipType.Clothes, coats), LookOf(EquipType.BackPack, packs));
        stage.SetStoryWeapon(HeroMgr.Instance.GetWeaponList().Values.MaxBy(weapon => weapon.fight));
    }

    protected override void OnInactive()
    {
        if (stage != null) stage.SceneObject.SetActive(false);
    }

    private static string? LookOf(EquipType slot, string[] looks) =>
        HeroMgr.Instance.GetEquipList().TryGetValue(slot, out var worn) ? looks[Math.Min(worn.Quality, looks.Length) - 1] : null;
}
