namespace KeepTheLamp;

/// <summary>The guide, for a scene without a <see cref="TutorialRoomGuidManger"/> to open it.</summary>
public sealed class TutorialPopNewUserGuideDialog : Component
{
    protected override void OnStart() => After(1, () => QBDialogManger.Instance.Open<NewUserGuideDialog>());
}
