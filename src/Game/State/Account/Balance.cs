namespace KeepTheLamp;

/// <summary>An amount of money. Having paid 20 and won 20 is not the same balance as having done nothing.</summary>
public readonly record struct Balance(int Amount, int Changes)
{
    public Balance At(int amount) => amount == Amount ? this : new Balance(amount, Changes + 1);
}
