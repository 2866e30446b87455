namespace KeepTheLamp;

/// <summary>Sends the hero to an enemy, a person or a thing that the player has touched. The template binds the right method.</summary>
public sealed class ObjectTouchNotify : Component
{
    private const float interval = 0.3f;

    /// <summary>The object to which the hero is sent.</summary>
    public SceneObject? target;

    private double lastTapTime = -1;

    private static bool IsHeroSearching =>
        Tools.Instance.GetPlayerObjectHolder() is { } hero && hero.animator.ClipName.Contains("search");

    public void OnTapOnEnemey() => Report(NotifyConfig.GAME_TAP_ON_ENEMEY);

    public void OnTapExploreItem()
    {
        if (GlobalConfig.IsStoryMode && IsHeroSearching) return;
        Report(NotifyConfig.GAME_TAP_ON_EXPLORE_ITEM);
    }

    public void OnTapNPC()
    {
        if (target != null && target.Tag == GlobalConfig.TAG_GOOD_GUY) OnTapExploreItem();
        else OnTapOnEnemey();
    }

    private void Report(string news)
    {
        if (target == null || Time.Now - lastTapTime <= interval) return;
        lastTapTime = Time.Now;
        QuillBoxFacade.NOTIFY.Broadcast(news, target);
    }
}
