namespace KeepTheLamp.Tessbind;

/// <summary>The names of the files and folders of content updates.</summary>
public static class AppConst
{
    /// <summary>In lower case, this is the folder with the update.</summary>
    public const string AppName = "Tessbind";

    /// <summary>The list of all files of an update, which lies beside them.</summary>
    public const string FileName = "files.txt";

    /// <summary>The signature of that list.</summary>
    public const string SignatureName = FileName + ".sig";

    public const string ScriptBundle = "gamelua";
}
