namespace KeepTheLamp;

/// <summary>Shows the face of the present hero on the player's pin.</summary>
public sealed class BigMapPlayerIconSwitch : Component
{
    public Picture[] iconList = [];

    protected override void OnActive()
    {
        Listen(DelegateMgr.Instance.changeRole, ChangePlayer);
        ShowHero();
    }

    private void ChangePlayer(int index) => ShowHero();

    private void ShowHero() => GetComponent<Sprite>()!.image = iconList[Current.Run.playerCharacterType];
}
