namespace KeepTheLamp;

/// <summary>An icon for each food that makes the hero of the story mode stronger at the moment.</summary>
public sealed class FoodIconBar : Component
{
    public ObjectTemplate iconTemplate;

    private readonly List<FoodIcon> icons = [];

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.userItemSuccess, _ => Refresh());
        Repeat(firstAfter: 0, every: 1, Refresh);
    }

    private void Refresh()
    {
        var boosts = HeroMgr.Instance.Boosts;
        while (icons.Count < boosts.Count) icons.Add(iconTemplate.Copy<FoodIcon>(SceneObject));
        for (var i = 0; i < icons.Count; i++) icons[i].Show(i < boosts.Count ? boosts[i] : null);
    }
}
