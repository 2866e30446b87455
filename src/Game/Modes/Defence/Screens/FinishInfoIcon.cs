namespace KeepTheLamp;

/// <summary>One figure on the result of a defence night.</summary>
public sealed class FinishInfoIcon : Component
{
    private const float FillSeconds = 0.7f;

    public enum InfoType { DMG, Broke, HouseLv, Kill }

    public InfoType infoType;
    public SceneObject Progress;
    public Image progressBar;
    public Text valueTxt;

    /// <summary>The pictures of the bar: after a victory, after a defeat, and for damage to the house.</summary>
    public Picture[] barSprite = [];

    public void SetInfo(DefendStatisticsData data, bool isWin)
    {
        var (harm, bestHouse) = (1 - data.houseBroke, DefendConfig.Instance.safezone[^1].level);
        (valueTxt.text, var share) = infoType switch
        {
            InfoType.DMG => ($"{data.TotalDamage}", 0),
            InfoType.Broke => ($"{Utile.RoundToInt(harm * 100)}%", harm),
            InfoType.HouseLv => ($"{data.houseLv}/{bestHouse}", (float)data.houseLv / bestHouse),
            _ => ($"{data.KillCount}/{data.TotalZombie}", (float)data.KillCount / Math.Max(1, data.TotalZombie)),
        };
        SceneObject.SetActive(infoType != (isWin ? InfoType.HouseLv : InfoType.Broke) && (infoType != InfoType.DMG || data.MVPWeapon != null));
        Progress.SetActive(infoType != InfoType.DMG);
        valueTxt.color = isWin ? Palette.Life : Palette.Text;
        progressBar.picture = barSprite[infoType == InfoType.Broke ? 2 : isWin ? 0 : 1];
        new Tween(progressBar, FillSeconds, grown => progressBar.fillAmount = share * grown).Unscaled();
    }
}
