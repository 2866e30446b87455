namespace KeepTheLamp;

/// <summary>A boss has caught the player.</summary>
public sealed class BossChaseOnDialog : BigMapEncounterDialog
{
    public Image face;

    public void OnShow(BigMapLogicManger logicManger, BigMapBoss boss)
    {
        OnShow(logicManger);
        face.picture = boss.face.image;
    }
}
