namespace KeepTheLamp;

/// <summary>Lets the edges of the screen pulse in red while the hero is badly hurt or, on a defence night, the house is.</summary>
public sealed class GUIPlayerHeavyInjuredFX : Component
{
    private const float WeakInStory = 0.2f;

    private Animator animator;

    private static bool IsLow
    {
        get
        {
            if (GlobalConfig.IsDefenceNight) return DFGameMgr.Instance.IsOnReserve;
            var (now, max) = PlayerPropertyProgressBar.Read(PlayerPropertyProgressBar.TYPE.BLOOD);
            return now >= 1 && (float)now / max <= (GlobalConfig.IsStoryMode ? WeakInStory : GameVariable.InWeakPercent);
        }
    }

    protected override void OnCreate() => animator = GetComponent<Animator>()!;

    protected override void OnFrame() => animator.SetBool("isShow", IsLow);
}
