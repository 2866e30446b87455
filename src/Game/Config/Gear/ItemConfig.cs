namespace KeepTheLamp;

/// <summary>The usable things, parts and finds of the story mode.</summary>
public sealed class ItemConfig : TableReader<ItemConfig>
{
    /// <summary>The item that a sweep uses up.</summary>
    public const int Broom = 27;

    public ItemInfo[] items = [];

    public void Initialize(string json) => Read("NewItems", json);

    public ItemInfo? GetItemInfoByIndex(int index) => items.At(index, "=======e=========");

    public ItemInfo? GetItemInfoById(int id)
    {
        if (id < 1 || id > items.Length) Log.Info($"=======id========={id}");
        return GetItemInfoByIndex(id - 1);
    }
}

public enum ItemType : short { Fight = 1, Food = 2, Assist = 3, Material = 4, Task = 5 }

public sealed class ItemInfo
{
    public const int MakesWeapon = 1;
    public const int MakesClothing = 2;

    public short ID;
    public string name { get => Phrases.Say(field); set; } = "";
    /// <summary>Its quality, which chooses the frame of the icon.</summary>
    public short level;
    public string icon = "";
    public ItemType temType;
    [Unread] public short maxNum;
    [Unread] public short time;
    public short CD;
    /// <summary>How many a fight allows.</summary>
    public short Limit;
    public string dec { get => Phrases.Say(field); set; } = "";
    public ItemEffect[] effect = [];
    /// <summary>The object template that appears when it is thrown or eaten.</summary>
    public string itemPrefab = "";
    /// <summary>1: using it first asks whether it would help.</summary>
    public short confirm;
    /// <summary>1: the hero stops to use it, 2: the hero reloads, otherwise it is gone at once.</summary>
    public short action;
    public short price;
    /// <summary>Of parts: 1 makes a weapon, 2 clothing.</summary>
    public short make;
    /// <summary>The weapon or clothing that the part belongs to.</summary>
    public short relationId;

    /// <summary>The text on its card: first what it does, then its description.</summary>
    public string Description => $"{StoryFood.WhatItDoes(this)}\n{dec}".Trim();
}

public sealed class ItemEffect
{
    public int type;
    public float value;
}
