namespace KeepTheLamp;

/// <summary>The face of the hero who is played.</summary>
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
