namespace KeepTheLamp;

/// <summary>Says that a boss has caught the player on the map.</summary>
public sealed class BossChaseOnDialog : BigMapEncounterDialog
{
    public Image face;

    public void OnShow(BigMapLogicManger logicManger, BigMapBoss boss)
    {
        OnShow(logicManger);
        face.picture = boss.face.image;
    }
}
