namespace KeepTheLamp;

/// <summary>The choice of up to three tools for the next run, which can be bought here too.</summary>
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
