namespace KeepTheLamp;

/// <summary>The values of the survival game's things. Only weapons have any.</summary>
public sealed partial class AttributeList
{
    // The values at which a bar is full. The bar for the attack shows the square root, so that differences between the first weapons are
    // visible.
    private const float FullAttack = 300;
    private const float FullCritical = 0.3f;
    private const float FullCoolDown = 3.5f;
    private const float FullDurability = 250;
    private const float FullReach = 18;

    /// <summary>The damage that the present hero does with a weapon.</summary>
    public static int AttackOf(MetaWeaponInfo weapon, int reformLv) =>
        SurvivalWeapon.DamageOf(weapon, ReformConfig.Instance.GetWeaponAttackMultiple(weapon.Name, reformLv));

    /// <summary>Shows the values of a kind of weapon, when it is new.</summary>
    public void SetIdMod1(string metaId, int reformLv) => Show(metaId, reformLv, durabilityLeft: null);

    /// <summary>Shows the values of a piece that the player has, with the wear.</summary>
    public void SetPiece(ItemVo piece) => Show(piece.metaID, piece.reformLv, piece.durability);

    private void Show(string metaId, int reformLv, int? durabilityLeft)
    {
        ResetText(metaId);
        if (MetaItemConfig.instance.GetMetaItemByID(metaId) is not { } item) return;

        // For a box, the values of the first thing in it are shown.
        var isBox = !Enum.IsDefined(item.wearType) && item.boxItemInfo.Length > 0;
        var shown = isBox ? MetaItemConfig.instance.GetMetaItemByID(item.boxItemInfo[0].metaID) : item;
        if (shown is { wearType: MetaItem.ITEM_WEAR_TYPE.WEAPON }) ShowOldWeapon(shown, isBox ? 0 : reformLv, durabilityLeft);
        SetDesc(QuillBoxFacade.I18N.DescriptionOf(metaId));
    }

    private static float AttackShare(float attack) => MathF.Sqrt(attack / FullAttack);

    private static float CriticalShare(float chance) => chance / FullCritical;

    private void ShowOldWeapon(MetaItem item, int reformLv, int? durabilityLeft)
    {
        if (MetaWeaponInfo.Of(item.ID) is not { } weapon) return;

        var reforms = ReformConfig.Instance;
        if (upGrageType is UpGrageType.Reform or UpGrageType.ReformSuccess)
        {
            Add("AttributeList_Attack", Attack(reformLv), Attack(reformLv + 1), share: AttackShare);
            Add("AttributeList_Critical", Critical(reformLv), Critical(reformLv + 1), Percent, CriticalShare);
            Add("AttributeList_Distance", Reach(reformLv), Reach(reformLv + 1), reach => Invariant($"{reach:f1}"), reach => reach / FullReach);
            return;
        }

        var durability = item.GetDurabilityByReformLv(reformLv);
        Add("AttributeList_Attack", Attack(reformLv), share: AttackShare);
        Add("AttributeList_Critical", Critical(reformLv), write: Percent, share: CriticalShare);
        Add("AttributeList_CoolDown", SurvivalWeapon.IntervalOf(weapon), write: seconds => Number(seconds) + "s", share: seconds => seconds / FullCoolDown);
        if (item.NeverBreaks(reformLv)) Add("AttributeList_Durability", durability, write: _ => QuillBoxFacade.I18N.GetText("AttributeList_NeverBreaks"));
        else
        {
            Add("AttributeList_Durability", durabilityLeft ?? durability, share: uses => uses / FullDurability,
                write: uses => durabilityLeft == null ? Number(uses) : Invariant($"{uses}/{durability}"));
        }

        float Attack(int level) => AttackOf(weapon, level);
        float Critical(int level) => SurvivalWeapon.CriticalChanceOf(weapon, reforms.GetWeaponCriticalMultiple(item.ID, level));
        float Reach(int level) => weapon.attackRange * reforms.GetWeaponRangeMultiple(item.ID, level);
    }
}
