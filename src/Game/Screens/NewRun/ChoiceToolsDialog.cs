namespace KeepTheLamp;

/// <summary>Three slots, and all that can be bought to fill them.</summary>
public sealed class ChoiceToolsDialog : QBDialogBasic
{
    public SceneObject listRootTrans;
    public ObjectTemplate CellRenderPrefab;

    public override void Initialize()
    {
        foreach (var tool in MetaItemConfig.instance.itemList.Where(item => item.isShowInPrepare != 0).OrderBy(item => item.sortOrder))
        {
            var cell = CellRenderPrefab.Copy<ChoiceToolsListCellRender>(listRootTrans);
            cell.SceneObject.Name = tool.ID;
            cell.Initialize(tool);
        }
    }
}
