/*
 * Takes the name of the picture now shown, looks it up in the folder of the account's language and
 * puts the result into the Image, the Sprite or both on the same object. OnStart does this by
 * itself, and Refresh can be called again.
 */
namespace KeepTheLamp;

/// <summary>Replaces the template's picture with the one for the player's language.</summary>
public sealed class I18NImg : Component
{
    public void Refresh()
    {
        // If there is no component, no picture in it or no translation, the object keeps what it
        // shows.
        if (GetComponent<Image>() is { picture: { } shown } image && Find(shown.Name) is { } picture)
        {
            image.picture = picture;
            image.SetNativeSize();
        }
        if (GetComponent<Sprite>() is { image: { } seen } sprite && Find(seen.Name) is { } other) sprite.image = other;
    }

    protected override void OnStart() => Refresh();

    private static Picture? Find(string name)
    {
        var language = Current.Account.language;
        var picture = QuillBoxFacade.RES?.GetRes<Picture>($"Img/I18N/{language}/{name}", logError: true);
        if (picture == null) Log.Error($"Can't find I18N img : {name}with language: {language}");
        return picture;
    }
}
