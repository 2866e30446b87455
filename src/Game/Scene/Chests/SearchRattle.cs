namespace KeepTheLamp;

/// <summary>Shakes a thing while the hero searches it.</summary>
public sealed class SearchRattle : Component
{
    private const float Degrees = 1.8f;
    private const float SwingSeconds = 0.13f;

    private SceneObject? searched;
    private Tween? rocking;

    protected override void OnStart()
    {
        Listen(QuillBoxFacade.NOTIFY.On<SceneObject>(NotifyConfig.PLAYER_ENTER_SEARCH_COMMAND), target => searched = target);
        Listen(QuillBoxFacade.NOTIFY.On(nameof(BDConfig.EVENT.START_PLAY_SEARCH_LOADING)), Rock);
        Listen(QuillBoxFacade.NOTIFY.On(nameof(BDConfig.EVENT.SEARCH_COMMAND_QUIT)), Rest);
    }

    private void Rock()
    {
        Rest();
        if (searched != null && searched.GetComponent<SceneChestBox>() != null && searched.Find("Look") is { } look)
            rocking = look.Transform.ShakeAngle(Degrees, swings: 2, 2 * SwingSeconds).Rounds(-1);
    }

    private void Rest()
    {
        if (rocking == null) return;

        rocking.Kill();
        ((Transform)rocking.Owner).LocalAngle = 0;
        rocking = null;
    }
}
