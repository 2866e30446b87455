namespace KeepTheLamp;

/// <summary>The face and name of the hero for the next run.</summary>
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
