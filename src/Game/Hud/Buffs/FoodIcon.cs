namespace KeepTheLamp;

/// <summary>The icon of a food with the minutes and seconds for which it still works.</summary>
public sealed class FoodIcon : Component
{
    public Image icon;
    public Text timeLeft;

    /// <param name="boost">What the food does; null for nothing.</param>
    public void Show(UpAtrributeData? boost)
    {
        SceneObject.SetActive(boost != null);
        if (boost == null) return;

        icon.picture = ItemArt.Icon(ItemConfig.Instance.GetItemInfoById(boost.food)?.icon ?? "");
        var seconds = (int)MathF.Ceiling(boost.leftTime);
        timeLeft.text = $"{seconds / 60}:{seconds % 60:00}";
    }
}
