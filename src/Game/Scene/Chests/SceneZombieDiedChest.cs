namespace KeepTheLamp;

/// <summary>The body of a zombie or person, which can be searched.</summary>
public sealed class SceneZombieDiedChest : SceneActiveCreateStuffBasic, IInteractiveable
{
    /// <summary>The drop list, for the body of an ordinary zombie.</summary>
    public ZombieDropKey dropKey;

    public bool isBoos;

    /// <summary>The drop list, for the body of a boss or a person.</summary>
    public string metaID = "";

    public float interactiveRange = 1;
    public bool isPlayUseInteractiveItemAnimation = true;

    private ChestBody? body;

    public enum ZombieDropKey { ZombieDrop1, B001, B002, NPC }

    /// <summary>On a defence night: the row of the killed zombie.</summary>
    public int DFId { get; set; }

    public float InteractiveRange => interactiveRange;

    public bool IsPlayUseInteractiveItemAnimation => isPlayUseInteractiveItemAnimation;

    public bool IsEmptied => ownRecord is ChestVo { itemVoList.Count: 0 };

    public void Interactive(SceneObject user)
    {
        if (body is not { IsFading: false } || ownRecord is not ChestVo vo) return;
        if (Current.Building?.GetStuffVoByUID<ChestVo>(vo.UID) != null)
        {
            body.Search();
            return;
        }
        Log.Error($"The building has no record of what {SceneObject.Name} holds, so it is emptied.");
        vo.itemVoList.Clear();
        body.OnChestVoChange();
    }

    protected override BuildingStuffVoBasic CreateNewVo()
    {
        var isPerson = dropKey == ZombieDropKey.NPC;
        if (isBoos && !isPerson) GameStatistics.instance.CustomEvent("BossDead", ("MetaID", metaID));
        if (GlobalConfig.IsDefenceNight)
            return new ChestVo
            {
                itemVoList = [.. DefendConfig.Instance.GetDFZombiesInfo(DFId)?.award.Select(item => item.ToItemVo()) ?? []],
            };

        return new ChestVo { itemVoList = ChestBody.Fill(isPerson || isBoos ? metaID : ChestBody.KeyHere(dropKey)) };
    }

    protected override void Initialize(bool isFirstTimeCreate)
    {
        var vo = (ChestVo)ownRecord!;
        body = new ChestBody(
            this, vo, onEmptied: () => Current.Building?.TryToRemoveFromActiveStuffVo(vo), onGone: () =>
                EntityMgr.Instance.RemoveEntity(SceneObject));
        body.Listen();
    }
}
