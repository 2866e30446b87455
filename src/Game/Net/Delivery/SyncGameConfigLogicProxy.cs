using System.Text;
using Pb;

namespace KeepTheLamp;

/// <summary>Downloads the server's tables and texts and loads them, once in each run of the program.</summary>
[NoScripts]
public sealed class SyncGameConfigLogicProxy
{
    private const int NoManifest = -102;

    private static bool isLoaded;

    private string address = "";
    private Action finished;

    public void StartSync(Action finishCallback)
    {
        if (isLoaded)
        {
            finishCallback();
            return;
        }

        finished = finishCallback;
        Log.Info("Application.version is: " + App.Version);
        Log.Info(
            $"Start send request to server to get url, channelID:{GlobalConfig.CHANNEL_ID}, "
            + $"platform:{GlobalConfig.DEVICE_PLATFORM} version:{App.Version}");
        var proxy = new GameHttpRequestProxy();
        proxy.SetProperty(isShowLoadingIcon: true, IfLost.AskPlayer);
        proxy.SendRequest(
            GameConst.GameConfigVersionRequest,
            new GameConfigVersionRequest
            {
                Channel = GlobalConfig.CHANNEL_ID,
                Platform = GlobalConfig.DEVICE_PLATFORM,
                Version = App.Version,
            },
            GameConfigVersionResponse.Parser, answer =>
            {
                address = answer.Version;
                Log.Info("Config URL is : " + address);
                DoStartSync();
            });
    }

    private void DoStartSync()
    {
        Tools.Instance.ShowLoading(true);
        QBABManger.Instance.Initialize(address, () => QBABManger.Instance.GetAB(PackagedTables.BundleName, Load, OnError), OnError);
    }

    private void OnError()
    {
        Tools.Instance.ShowLoading(false);
        NetworkNotices.OfferRetry(NoManifest, DoStartSync);
    }

    /// <summary>Loads the tables. Throws if one is missing or broken, which leads to <see cref="OnError"/>.</summary>
    private void Load(AssetBundle tables)
    {
        ConfigTables.Load(GetJson);
        InitLanguage("I18N_ZH_CN", GlobalConfig.I18N_ZH);
        InitLanguage("I18N_EN_US", GlobalConfig.I18N_EN);
        Tools.Instance.ShowLoading(false);
        isLoaded = true;
        World.AtReset(() => isLoaded = false);

        // Posted, so that an exception in the next step doesn't count as a broken table.
        World.Post(finished);

        string GetJson(string document) =>
            Encoding.UTF8.GetString(tables.Load(document + ".json") ?? throw new FormatException($"There is no table \"{document}\""));

        void InitLanguage(string document, string language) =>
            QuillBoxFacade.I18N.SetTextDic(
                Json.Read<Dictionary<string, Dictionary<string, string>>>(document, GetJson(document))["I18N"], language);
    }
}
