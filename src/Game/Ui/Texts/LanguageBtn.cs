namespace KeepTheLamp;

/// <summary>One language to choose.</summary>
public sealed class LanguageBtn : Component
{
    public string language = "";
    public SceneObject selectIcon;

    public void Refresh() => selectIcon.SetActive(Current.Account.language == language);
}
