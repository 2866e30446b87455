namespace KeepTheLamp;

/// <summary>The button of a language.</summary>
public sealed class LanguageBtn : Component
{
    public string language = "";
    public SceneObject selectIcon;

    public void Refresh() => selectIcon.SetActive(Current.Account.language == language);
}
