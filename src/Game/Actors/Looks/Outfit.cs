namespace KeepTheLamp;

/// <summary>Shows clothes on a hero, in a scene or in a dialog.</summary>
public sealed class Outfit
{
    // Both legs use the same pictures.
    private static readonly (string Path, string Key)[] bodyPieces =
    [
        ("body1", "body1"), ("lhand1", "lhand1"), ("lhand2", "lhand2"), ("rhand1", "rhand1"), ("rhand2", "rhand2"),
        ("body2", "body2"), ("lbody2", "body2"), ("rshin", "shin"), ("lshin", "shin"), ("rfoot", "foot"), ("lfoot", "foot"),
    ];

    private readonly FashionClothPart hat;
    private readonly FashionClothPart bag;
    private readonly FashionClothPart[] body;

    public Outfit(SceneObject skeleton, PlayerFashionClothMonitor.PLAYER_SIZE size = PlayerFashionClothMonitor.PLAYER_SIZE.M)
    {
        hat = Part("head/hat", "hat");
        bag = Part("body1/bag", "bag");
        body = Array.ConvertAll(bodyPieces, piece => Part(piece.Path, piece.Key));

        FashionClothPart Part(string path, string key) => new(skeleton.Find(path)!.GetComponent<Sprite>()!, size.ToString(), key);
    }

    /// <summary>Sets the clothes; null for those that aren't worn.</summary>
    public void SetCloth(string? hatID, string? bodyID, string? bagID)
    {
        hat.Refresh(hatID);
        foreach (var part in body) part.Refresh(bodyID);
        bag.Refresh(bagID);
    }

    public void ShowWhatIsWorn()
    {
        var worn = Current.Player.equipmentList;
        SetCloth(worn[PlayerVo.HatSlot]?.metaID, worn[PlayerVo.ClothesSlot]?.metaID, worn[PlayerVo.BagSlot]?.metaID);
    }
}
