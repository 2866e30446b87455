namespace KeepTheLamp;

/// <summary>The stage for one hero with his weapon and clothes.</summary>
public sealed class WeaponEffectReveal : RevealStage
{
    /// <summary>The height of the floor in the background picture, as a share of the picture.</summary>
    private const float FloorHeight = 0.12f;

    /// <summary>The hero's place between left and right, as a share of the width. His weapon needs the room on the right.</summary>
    private const float StandsAt = 0.38f;

    public Transform charactorPos;

    private WeaponRevealCharactor? figure;

    /// <param name="height">The height of the visible part of the stage. A hero is about 2 high.</param>
    public static WeaponEffectReveal Create(Vector2 place, Image shownIn, float height)
    {
        var stage = Build<WeaponEffectReveal>("Prefab/Other/WeaponReveal", place, shownIn);
        var view = shownIn.Rect.Size / shownIn.Rect.Size.Y * height;
        stage.mainCam.size = height / 2;
        stage.mainCam.Transform.LocalPosition = view * new Vector2(0.5f - StandsAt, 0.5f - FloorHeight);
        return stage;
    }

    /// <summary>Sets the hero. To be called first: without one, the other methods do nothing.</summary>
    public void SetShowMod(int charactorID)
    {
        if (figure != null) figure.SceneObject.Destroy();
        figure = WeaponRevealCharactor.Create(charactorID, charactorPos);
    }

    /// <inheritdoc cref="WeaponRevealCharactor.SetWeaponOld"/>
    public void SetWeaponOld(string? weaponId, int lv)
    {
        if (figure != null) figure.SetWeaponOld(weaponId, lv);
    }

    /// <inheritdoc cref="WeaponRevealCharactor.SetStoryWeapon"/>
    public void SetStoryWeapon(BagWeapon? weapon)
    {
        if (figure != null) figure.SetStoryWeapon(weapon);
    }

    public void SetAttackState()
    {
        if (figure != null) figure.SetAttackState();
    }

    public void SetIdelState(bool isWeak)
    {
        if (figure != null) figure.SetIdleState(isWeak);
    }

    /// <inheritdoc cref="WeaponRevealCharactor.SetCloth"/>
    public void SetCloth(string? hatID, string? bodyID, string? bagID)
    {
        if (figure != null) figure.SetCloth(hatID, bodyID, bagID);
    }
}
