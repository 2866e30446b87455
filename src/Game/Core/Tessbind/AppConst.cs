namespace KeepTheLamp.Tessbind;

/// <summary>What updates of the content are called.</summary>
public static class AppConst
{
    /// <summary>In lower case, the folder that they lie in.</summary>
    public const string AppName = "Tessbind";

    /// <summary>Names every file of an update, and lies beside them.</summary>
    public const string FileName = "files.txt";

    /// <summary>Proves who wrote that list.</summary>
    public const string SignatureName = FileName + ".sig";

    public const string ScriptBundle = "gamelua";
}
