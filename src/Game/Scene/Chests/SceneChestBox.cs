namespace KeepTheLamp;

/// <summary>A piece of furniture that can be searched, such as a drawer, a fridge or a bin.</summary>
public sealed class SceneChestBox : ScenePassiveStuff<ChestVo>, IInteractiveable
{
    private const float StoryFadeSeconds = 0.33f;

    public CHEST_TYPE chestType;
    public float interactiveRange = 1;
    public bool isPlayUseInteractiveItemAnimation = true;

    private ChestBody? body;

    /// <summary>The kinds of furniture. The name of the drop list ends with that of the kind.</summary>
    public enum CHEST_TYPE
    {
        Box1, Box2, Box3,
        FoodBox1, FoodBox2, FoodBox3,
        WeaponBox1, WeaponBox2, WeaponBox3,
        MedicalBox1, MedicalBox2, MedicalBox3,
        TrashCan, Closestool, NewGuid,
    }

    public float InteractiveRange => interactiveRange;

    public bool IsPlayUseInteractiveItemAnimation => isPlayUseInteractiveItemAnimation;

    public void Interactive(SceneObject user)
    {
        if (!GlobalConfig.IsStoryMode)
        {
            body?.Search();
            return;
        }
        body?.Open();
        body?.PlayFadeOutEffect(StoryFadeSeconds, delay: 0);
    }

    protected override BuildingStuffVoBasic CreateNewVo() => new ChestVo
    {
        itemVoList = GlobalConfig.IsStoryMode ? [] : ChestBody.Fill(ChestBody.KeyHere(chestType)),
        // Draws 1 to 101, so that no chance is quite certain.
        isExtraGainChest = Current.Run.skillSearchChestExtraGainPercent >= Dice.Range(1, 102),
    };

    protected override void Initialize(bool isFirstTimeCreate)
    {
        if (Vo.isRemoved)
        {
            SceneObject.Destroy();
            return;
        }
        body = new ChestBody(this, Vo, onEmptied: () => Vo.isRemoved = true, onGone: () => GetComponent<BoxUI>()?.TouchBox());
        body.Listen();
    }
}
