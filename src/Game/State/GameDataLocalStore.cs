namespace KeepTheLamp;

/// <summary>Saves kinds of values in the <see cref="Preferences"/> for which they have no method, such as lists.</summary>
public static class GameDataLocalStore
{
    public static bool IsFristGame
    {
        get => GetBool("qz_IsFristGame");
        set => SetBool("qz_IsFristGame", value);
    }

    public static int LoginType
    {
        get => GetInt("qz_LoginType");
        set => SetInt("qz_LoginType", value);
    }

    public static string GuestID
    {
        get => GetString("qz_GuestID");
        set => SetString("qz_GuestID", value);
    }

    public static bool GetBool(string key) => bool.TryParse(Preferences.GetString(key + "Bool"), out var value) && value;

    public static void SetBool(string key, bool value) => Preferences.Set(key + "Bool", value.ToString());

    public static int GetInt(string key) => Preferences.GetInt(key);

    public static void SetInt(string key, int value) => Preferences.Set(key, value);

    public static float GetFloat(string key) => Preferences.GetFloat(key);

    public static void SetFloat(string key, float value) => Preferences.Set(key, value);

    public static string GetString(string key) => Preferences.GetString(key);

    public static void SetString(string key, string value) => Preferences.Set(key, value);

    public static int[] GetIntArray(string key) => GetArray(key + "IntArray", GetInt);

    public static void SetIntArray(string key, int[] value) => SetArray(key + "IntArray", value, SetInt);

    public static float[] GetFloatArray(string key) => GetArray(key + "FloatArray", GetFloat);

    public static void SetFloatArray(string key, float[] value) => SetArray(key + "FloatArray", value, SetFloat);

    public static string[] GetStringArray(string key) => GetArray(key + "StringArray", GetString);

    public static void SetStringArray(string key, string[] value) => SetArray(key + "StringArray", value, SetString);

    public static Vector2 GetVector2(string key) => new(GetFloat(key + "Vector2X"), GetFloat(key + "Vector2Y"));

    public static void SetVector2(string key, Vector2 value)
    {
        SetFloat(key + "Vector2X", value.X);
        SetFloat(key + "Vector2Y", value.Y);
    }

    public static Vector3 GetVector3(string key) => new(GetFloat(key + "Vector3X"), GetFloat(key + "Vector3Y"), GetFloat(key + "Vector3Z"));

    public static void SetVector3(string key, Vector3 value)
    {
        SetFloat(key + "Vector3X", value.X);
        SetFloat(key + "Vector3Y", value.Y);
        SetFloat(key + "Vector3Z", value.Z);
    }

    public static Quaternion GetQuaternion(string key) =>
        new(GetFloat(key + "QuaternionX"), GetFloat(key + "QuaternionY"), GetFloat(key + "QuaternionZ"), GetFloat(key + "QuaternionW"));

    public static void SetQuaternion(string key, Quaternion value)
    {
        SetFloat(key + "QuaternionX", value.X);
        SetFloat(key + "QuaternionY", value.Y);
        SetFloat(key + "QuaternionZ", value.Z);
        SetFloat(key + "QuaternionW", value.W);
    }

    private static T[] GetArray<T>(string key, Func<string, T> get) => [.. Enumerable.Range(0, GetInt(key)).Select(i => get(key + i))];

    private static void SetArray<T>(string key, T[] values, Action<string, T> set)
    {
        for (var i = 0; i < values.Length; i++) set(key + i, values[i]);
        SetInt(key, values.Length);
    }
}
