namespace KeepTheLamp;

/// <summary>The page with the presents for the sum of all payments.</summary>
public sealed class InvestAddUpList : ActivityPage
{
    public ObjectTemplate cellTemplate;
    public SceneObject content;

    public override void Draw(ActivityListUI screen)
    {
        content.DestroyChildren();
        var steps = screen.Activities.investData;
        var next = steps.Find(step => step.ntype == ActivityState.Ready);
        foreach (var step in steps) cellTemplate.Copy<InvestCellItem>(content).Show(screen.Activities, step, hasKey: step == next);
    }
}
