namespace KeepTheLamp;

/// <summary>Base of the buildings on the map. They are grey while their tile lies under the fog.</summary>
public abstract class BigMapBuildingIconBasic : Component
{
    /// <summary>The size of the camera up to which the name can be read. Beyond it, the name is drawn larger.</summary>
    private const float ReadableUpTo = 4.5f;

    private static readonly Color fogTint = Color.Parse("#a3aecb");

    public Material grayMaterial;

    protected BuildingVo building;
    protected bool looksFogged;

    private WorldText nameTF;

    /// <summary>The picture that is shown now.</summary>
    protected abstract Sprite Icon { get; }

    private bool IsUnderFog => Current.Map.isUnderGrayTile(building.x, building.y);

    public void Initialize(BuildingVo vo)
    {
        building = vo;
        looksFogged = IsUnderFog;
        Listen(QuillBoxFacade.NOTIFY.On(NotifyConfig.BIG_MAP_FOG_VO_CHANGE), OnReceveFogVoChange);
        nameTF = SceneObject.Find("NameTF")!.GetComponent<WorldText>()!;
        nameTF.text = BigMapUtils.NameOf(vo);
        SceneObject.Find("Building")!.GetComponent<SortingGroup>()!.order = -vo.y;
        Transform.LocalPosition = BigMapUtils.GetTileCenterPos(vo.Tile);
        Refresh();
    }

    protected override void OnLateFrame() => nameTF.Transform.LocalScale = new Vector2(MathF.Max(1, Camera.Main!.size / ReadableUpTo));

    protected virtual void Refresh()
    {
        (Icon.material, Icon.color) = looksFogged ? (grayMaterial, fogTint) : (null, Color.White);
        nameTF.color = looksFogged ? Palette.Note : building.isSetAsSafeHouse ? Palette.Life : Palette.Text;
    }

    private void OnReceveFogVoChange()
    {
        if (!looksFogged || IsUnderFog) return;

        looksFogged = false;
        Refresh();
        Icon.Transform.ShakeScale(new Vector2(0, 0.3f), swings: 5, seconds: 0.5f);
    }
}
