namespace KeepTheLamp;

/// <summary>Opens the guide for new players in a scene without a <see cref="TutorialRoomGuidManger"/>.</summary>
public sealed class TutorialPopNewUserGuideDialog : Component
{
    protected override void OnStart() => After(1, () => QBDialogManger.Instance.Open<NewUserGuideDialog>());
}
