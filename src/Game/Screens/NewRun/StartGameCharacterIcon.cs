namespace KeepTheLamp;

/// <summary>The face and the name of the hero with whom the next run begins.</summary>
public sealed class StartGameCharacterIcon : AccountView
{
    public Picture[] spriteList = [];
    public Image icon;
    public Text nameTF;

    public override void Refresh()
    {
        var hero = VoManger.instance.blackBoard.choiceHereIndex;
        (icon.picture, nameTF.text) = (spriteList[hero], Heroes.NameOf(hero));
    }
}
