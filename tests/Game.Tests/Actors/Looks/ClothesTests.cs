namespace KeepTheLamp.Tests.Actors.Looks;

public sealed class ClothesTests : LoggedInTest
{
    private const string Helmet = ItemIds.LighthouseTop, Suit = ItemIds.LighthouseBottom;

    [Test]
    public void Each_hero_shows_what_he_wears_and_his_own_where_it_leaves_him_bare([Range(0, 2)] int hero)
    {
        _ = new Yard(game, hero);
        var (ownShirt, ownShoe) = (PictureOn("body1"), PictureOn("lfoot"));

        Wear(Helmet, Suit, Goods.ShoppingBag);
        // The suit has two sets of pictures. The tables say which one the game shows.
        var set = GameValueConfig.Instance.CheckUseRealIronMan() ? "" : "_b";
        Assert.That(PictureOn("head/hat"), Is.SameAs(Cloth($"{Helmet}_M_hat{set}")));
        Assert.That(PictureOn("lfoot"), Is.SameAs(Cloth($"{Suit}_M_foot{set}")));
        Assert.That(PictureOn("body1/bag"), Is.SameAs(Cloth($"{Goods.ShoppingBag}_M_bag")));
        Assert.That(IronmanMgr.Instance.isWearIronSuit);

        Wear(null, Goods.Cardigan, Goods.ShoppingBag);
        Assert.That((PictureOn("head/hat"), PictureOn("body1"), PictureOn("lfoot")),
            Is.EqualTo(((Picture?)null, Cloth($"{Goods.Cardigan}_M_body1"), ownShoe)));
        Assert.That(IronmanMgr.Instance.isWearIronSuit, Is.False);

        Wear(null, null, null);
        Assert.That((PictureOn("body1"), PictureOn("body1/bag")), Is.EqualTo((ownShirt, (Picture?)null)));
    }

    [Test]
    public void The_story_mode_has_no_clothes()
    {
        _ = new Yard(game, mode: GlobalConfig.MODE_STORY);
        Wear(Helmet, Suit, Goods.ShoppingBag);
        Assert.That(PictureOn("head/hat"), Is.Null);
    }

    [Test]
    public void A_garment_shows_through_its_effect_until_it_is_taken_off()
    {
        TestGame.StandIn("Prefab/Actor/Equip/" + Goods.Cardigan, "<Object><Sprite/></Object>");
        var (piece, picture) = (new SceneObject("Piece").AddComponent<Sprite>(), Cloth($"{Goods.Cardigan}_M_body1"));
        var part = new FashionClothPart(piece, "M", "body1");

        part.Refresh(Goods.Cardigan);
        Assert.That(part.SetEffectCloth(picture));
        Assert.That(
            (piece.image, piece.SceneObject.Children.Single().GetComponent<Sprite>()!.image), Is.EqualTo(((Picture?)null, picture)));

        part.Refresh(Goods.ShoppingBag);
        game.Step();
        Assert.That(piece.SceneObject.Children, Is.Empty);
        Assert.That(part.SetEffectCloth(picture), Is.False);
    }

    private static Picture? PictureOn(string piece) => Yard.Hero.SceneObject.Find("Skeleton/" + piece)!.GetComponent<Sprite>()!.image;

    private static Picture Cloth(string name) => Resources.Load<Picture>("Img/Fashion/" + name) ?? throw new FileNotFoundException(name);

    /// <param name="items">For the head, the body and the back.</param>
    private static void Wear(params string?[] items)
    {
        foreach (var (slot, id) in items.Index())
        {
            if (id is not null) VoManger.instance.AddItemToBag(id, 1);
            Yard.Player.equipmentList[slot] = Yard.Player.bagList.FindLast(item => item.metaID == id);
        }
        QuillBoxFacade.NOTIFY.Broadcast(NotifyConfig.PLAYER_VO_WEAR_ITEM_LIST_CHANGE);
    }
}
