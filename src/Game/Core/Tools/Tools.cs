namespace KeepTheLamp;

/// <summary>Small functions that many parts of the game use. Each subject has a file of its own.</summary>
public sealed partial class Tools : SingletonComponent<Tools>
{
    private const float widescreen = 16f / 9;

    /// <summary>What a canvas is fitted to: 0 the width of the screen, 1 its height.</summary>
    public float GetMatchSceenAdjustor() => App.ScreenSize.X / App.ScreenSize.Y >= widescreen ? 1 : 0;

    /// <summary>Covers the screen while the game waits for an answer of the server.</summary>
    public void ShowLoading(bool show) => DelegateMgr.Instance.handleLoadingUI.Send(show);

    /// <summary>Opens the level-up screen if the hero of the story mode has reached a new level.</summary>
    public void ShowLevelUpUI(int oldLv, int lv)
    {
        if (oldLv >= lv) return;

        Current.Hero.CalculateValue();
        UIMgr.Instance.OpenUI("LevelUpUI");
    }

    public string GetLocalizeText(string key) => QuillBoxFacade.I18N.GetText(key);

    public string GetCurrentSceneName() => Scenes.Current;

    public bool IsTouchOverUI()
    {
        foreach (var touch in Input.Touches)
        {
            if (Pointers.IsOverUi(touch.Id)) return true;
        }
        return false;
    }

    /// <summary>Shows a picture in grey, for things that can't be bought or used now.</summary>
    public void SetSpriteGray(Graphic img, bool isGray) =>
        img.material = isGray ? Resources.Load<Material>("ServerGame/Material/GrayImg") : null;

    public void DestroyChild(Transform trans) => trans.SceneObject.DestroyChildren();

    /// <param name="cascade">With all active objects below; the inactive ones keep their layer.</param>
    public void ChangeLayer(SceneObject go, string layerName, bool cascade)
    {
        go.Layer = Layers.Number(layerName);
        if (!cascade) return;
        foreach (var transform in go.GetComponentsBelow<Transform>()) transform.SceneObject.Layer = go.Layer;
    }
}
