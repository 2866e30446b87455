namespace KeepTheLamp;

/// <summary>The screen in which a hero shows how a weapon attacks. The game clock runs meanwhile, since bullets need it.</summary>
public sealed class WeaponRevealUI : BaseUI
{
    private const float StageHeight = 3.8f;
    private static readonly Vector2 stagePlace = new(-1000, 0);

    public Image rawImg;
    public Text nameTxt;

    private WeaponEffectReveal? weaponEffectReveal;

    public void SetWeaponOld(string weaponId, int lv)
    {
        QBTimeScale.instance.Clear();
        nameTxt.text = ReformDataMgr.Instance.GetItemNameByReformLv(weaponId, lv);
        if (weaponEffectReveal == null) weaponEffectReveal = WeaponEffectReveal.Create(stagePlace, rawImg, StageHeight);

        weaponEffectReveal.SetShowMod(Current.Run.playerCharacterType);
        weaponEffectReveal.SetWeaponOld(weaponId, lv);
        weaponEffectReveal.SetAttackState();
    }

    /// <summary>Closes the screen, and stops the clock again for the screen below.</summary>
    public override void Close()
    {
        base.Close();
        QBTimeScale.instance.Pause();
    }

    protected override void OnInactive()
    {
        if (weaponEffectReveal != null) weaponEffectReveal.SceneObject.Destroy();
        (weaponEffectReveal, rawImg.picture) = (null, null);
    }
}
