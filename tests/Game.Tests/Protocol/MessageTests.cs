/*
 * Pins down the wire format of both protobuf schemas. The cases build a message from JSON through
 * its descriptor, compare its bytes with a fixed hex string and read those bytes back. Two further
 * tests turn to ReadKnown, the parser for what comes from outside: it must drop unknown fields,
 * and on damaged input it must either succeed or throw InvalidProtocolBufferException without
 * allocating much. Kind, Bytes, Filled and Damaged supply the descriptors and the bytes.
 */
using System.Collections;
using Google.Protobuf;
using Google.Protobuf.Reflection;
using Pb;

namespace KeepTheLamp.Tests.Protocol;

/// <summary>The bytes of the messages between client and server. Other versions rely on them, so none may change by accident.</summary>
public sealed class MessageTests
{
    /// <summary>
    /// Compares the name, the number of messages and the size of the serialized descriptor. A field
    /// that is added or removed shows in the size even when the number of messages stays.
    /// Assert.Multiple reports on both schemas even if the first one differs.
    /// </summary>
    [Test]
    public void Both_schemas_are_those_that_the_servers_speak()
    {
        var game = GameProtoReflection.Descriptor;
        var gameServer = GameServerProtoReflection.Descriptor;

        Assert.Multiple(() =>
        {
            Assert.That((game.Name, game.MessageTypes.Count, game.SerializedData.Length),
                Is.EqualTo(("game_proto.proto", 69, 4652)));
            Assert.That((gameServer.Name, gameServer.MessageTypes.Count, gameServer.SerializedData.Length),
                Is.EqualTo(("game_server_proto.proto", 158, 13068)));
        });
    }

    /// <summary>
    /// Each field starts with a tag, its number times 8 plus the wire type: 0A is field 1 with a
    /// length, followed by 2 bytes, the packed values 5 and 7. From field 16 on the tag takes two
    /// bytes: 92 01 is 18 + 128 = 146, field 18 with a length. Numbers go in groups of seven bits,
    /// lowest first, so AC 02 is 44 + 2 * 128 = 300. A negative int32 takes ten bytes, and an empty
    /// message that is present still writes its tag and a length of 0.
    /// </summary>
    [TestCase("HeroInfoResponse", """{"itemList":[5,7]}""", "0A 02 05 07")]
    [TestCase("ServerLoginResponse", """{"getrewards":[true,false]}""", "92 01 02 01 00")]
    [TestCase("ServerLoginResponse", """{"age":1}""", "80 01 01")]
    [TestCase("BagResponse", """{"equipList":[{}]}""", "12 00")]
    [TestCase("BagItem", """{"id":5,"count":300}""", "08 05 10 AC 02")]
    [TestCase("SkillUpgradeRequest", """{"skillID":["",""]}""", "12 00 12 00")]
    [TestCase("BeginDungeonResponse", """{"isFirst":true}""", "28 01")]
    [TestCase("BeginDungeonResponse", """{"itemList":[{}]}""", "22 00")]
    [TestCase("EndDungeonRequest", """{"id":3,"useItemList":[{"id":7,"count":1}],"itemList":[{"id":5,"count":2}]}""",
        "10 03 1A 04 08 07 10 01 22 04 08 05 10 02")]
    [TestCase("MoppingUpDungeonRequest", """{"id":12,"count":1}""", "10 0C 18 01")]
    [TestCase("RpgDungeonReviveResponse", """{"errorCode":-1}""", "08 FF FF FF FF FF FF FF FF FF 01")]
    [TestCase("FrequencyResponse", """{"curRoundInfo":{}}""", "12 00")]
    [TestCase("FrequencyResponse", """{"curRoundInfo":{"roundId":1}}""", "12 02 10 01")]
    [TestCase("RoundAward", """{"moneyType":2,"begain":100,"increasing":50,"limit":500}""", "08 02 10 64 18 32 20 F4 03")]
    [TestCase("DefendWinRequest", """{"pass":3}""", "10 03")]
    [TestCase("RpgAddStarEquipRequest", """{"num":-1}""", "28 FF FF FF FF FF FF FF FF FF 01")]
    [TestCase("RpgAddStarEquipResponse", """{"itemList":{}}""", "22 00")]
    [TestCase("RpgDailyTaskInfo", """{"timeMark":"4294967296"}""", "20 80 80 80 80 10")]
    [TestCase("RpgNewHandRequest", """{"id":1000}""", "10 E8 07")]
    [TestCase("RpgActiveInfo", """{"id":2,"ntype":3}""", "08 02 10 03")]
    [TestCase("OldGetCardTimeResponse", """{"wCardEnd":-1}""", "18 FF FF FF FF FF FF FF FF FF 01")]
    [TestCase("SpecialItem", """{"metaID":"GD001","count":1,"addType":1}""", "12 05 47 44 30 30 31 18 01 28 01")]
    [TestCase("ReformInfo", """{"metaID":"A","level":2}""", "0A 01 41 10 02")]
    [TestCase("RpgMoneyChangeRequest", """{"oper":4,"operID":7,"info":[{"moneyType":2,"value":300,"addType":1}]}""",
        "10 04 18 07 22 07 08 02 10 AC 02 18 01")]
    [TestCase("RpgGiftPackRequest", """{"rechargeGrade":2,"triggerRecordList":[3,150]}""", "10 02 1A 03 03 96 01")]
    [TestCase("RpgGiftTriggerInfoResponse", """{"rechargeGrade":1,"triggerQueue":[{"sort":1,"triggerID":5}]}""",
        "10 01 22 04 08 01 10 05")]
    [TestCase("RpgGetPrestigeItemResponse", """{"prestige":500,"info":[{"id":"ab","count":3,"buytimes":1}]}""",
        "08 F4 03 12 08 0A 02 61 62 10 03 18 01")]
    [TestCase("RpgBuyPrestigeItem", """{"id":"ab","oper":1,"num":2}""", "12 02 61 62 18 01 20 02")]
    [TestCase("PlayerNamingRequest", """{"oper":1,"name":"abc","money":{"moneyType":1}}""", "10 01 1A 03 61 62 63 22 02 08 01")]
    [TestCase("PlayerRankData", """{"rank":4294967295}""", "10 FF FF FF FF 0F")]
    [TestCase("RankListRequest", """{"rankID":7}""", "10 07")]
    [TestCase("SinglePlayerInfoResponse", """{"playerData":{}}""", "12 00")]
    [TestCase("BatteryInfo", """{"id":1,"weaponid":"A","lv":1}""", "08 01 12 01 41 18 01")]
    [TestCase("WarItemInfo", """{"id":4,"lv":2}""", "08 04 10 02")]
    [TestCase("GameLoginResponse", """{"uuid":"abc","sign_status":3}""", "1A 03 61 62 63 80 01 03")]
    [TestCase("NoticeRequest", """{"platform":2,"language":"Chinese"}""", "08 02 12 07 43 68 69 6E 65 73 65")]
    [TestCase("Item", """{"id":"Item7001","num":5}""", "0A 08 49 74 65 6D 37 30 30 31 10 05")]
    [TestCase("GameEndRequest", """{"time":100000}""", "10 A0 8D 06")]
    [TestCase("GameReviveRequest", """{"cash":500}""", "10 F4 03")]
    [TestCase("GameConsumeRequest", """{"shop_type":1,"shop_item":"Item4006","buy_count":2}""",
        "10 01 1A 08 49 74 65 6D 34 30 30 36 20 02")]
    [TestCase("GameBeginRequest", """{"use":[{"id":"Item4006","num":1}]}""", "12 0C 0A 08 49 74 65 6D 34 30 30 36 10 01")]
    [TestCase("GamePayDataResponse", """{"errorCode":1}""", "18 01")]
    [TestCase("GamePayStatusResponse", """{"status":1,"allCash":600}""", "08 01 28 D8 04")]
    [TestCase("GamePayStatusRequest", """{"order_id":"A1","order_data":"{}"}""", "12 02 41 31 1A 02 7B 7D")]
    [TestCase("Rank", """{"index":1,"name":"A","time":90000}""", "08 01 12 01 41 18 90 BF 05")]
    [TestCase("UploadRankRequest", """{"platform":2,"time":100000}""", "08 02 20 A0 8D 06")]
    [TestCase("CDKeyResponse", """{"box":2,"diamond":50}""", "10 02 28 32")]
    [TestCase("CDKeyResponse", """{"newGold":300,"newGift":[{"id":7,"count":2}]}""", "30 AC 02 3A 04 08 07 10 02")]
    [TestCase("DailyRequest", """{"uuid":"p1","daily_type":1}""", "0A 02 70 31 10 01")]
    [TestCase("LevelUpSkillRequest", """{"uuid":"p1","id":"Skill01"}""", "0A 02 70 31 12 07 53 6B 69 6C 6C 30 31")]
    [TestCase("ChangeCoinRequest", """{"uuid":"p1","change_item":[{"id":"Skill01","num":3}]}""",
        "0A 02 70 31 12 0B 0A 07 53 6B 69 6C 6C 30 31 10 03")]
    [TestCase("OpenBoxNewResponse", """{"get_item":[{"id":"Skill01","num":1}]}""", "12 0B 0A 07 53 6B 69 6C 6C 30 31 10 01")]
    [TestCase("HomeInfoResponse", """{"room":[{"id":3,"npc":"x","countdown":60,"status":1}]}""",
        "32 09 08 03 12 01 78 18 3C 20 01")]
    [TestCase("HomeRoomBeginResponse", """{"countdown":60,"use_item":[{"id":"x","num":1}],"use":2}""",
        "10 3C 1A 05 0A 01 78 10 01 20 02")]
    public void A_message_has_one_form_on_the_wire(string name, string json, string hex)
    {
        var kind = Kind(name);
        // JsonParser.Default refuses a name that the schema lacks, so each case also holds the
        // field to its name. 64-bit numbers are written as strings, as is usual in the JSON form
        // of protobuf.
        var message = JsonParser.Default.Parse(json, kind);
        var bytes = Bytes(hex);

        // Both directions are needed: this line fixes what is written, the next shows that the
        // same bytes give back an equal message.
        Assert.That(message.ToByteArray(), Is.EqualTo(bytes));
        Assert.That(kind.Parser.ParseFrom(bytes), Is.EqualTo(message));
    }

    [Test]
    public void What_we_do_not_know_is_dropped()
    {
        var known = new WarItemInfo { Id = 4, Lv = 2 };
        // Two foreign fields stand among the known ones. 22 02 61 62 is field 4, which WarItemInfo
        // lacks. 0D is 1 * 8 + 5, the number of Id but with the wire type of four fixed bytes, so
        // it must be skipped too and must not disturb the 4 read before.
        var bytes = Bytes("08 04 22 02 61 62 10 02 0D 01 02 03 04");

        var read = WarItemInfo.Parser.ReadKnown(bytes);

        Assert.That(read, Is.EqualTo(known));
        // A plain protobuf parser keeps unknown fields and writes them out again. The bytes show
        // that ReadKnown has really let go of them.
        Assert.That(read.ToByteArray(), Is.EqualTo(known.ToByteArray()));
    }

    [Test]
    public void Damaged_bytes_fail_clearly_and_cheaply()
    {
        // The fixed seed gives the same damage on each run, so a failure can be repeated.
        var chance = new Random(1);
        var kinds = GameProtoReflection.Descriptor.MessageTypes.Concat(GameServerProtoReflection.Descriptor.MessageTypes).ToArray();
        // One full message for each kind, at the same index as in kinds; the loop relies on that
        // to pair the bytes with their parser.
        var whole = kinds.Select(kind => Filled(kind).ToByteArray()).ToArray();
        var refused = 0;
        var costliest = 0L;

        for (var run = 0; run < 100_000; run++)
        {
            var one = chance.Next(kinds.Length);
            var bytes = Damaged(whole[one], chance);
            // Taken after the damaged copy is made, so that only the parser and its exception are
            // counted, and only on this thread.
            var before = GC.GetAllocatedBytesForCurrentThread();
            try
            {
                // Only InvalidProtocolBufferException counts as a refusal. Any other exception
                // leaves the loop and fails the test.
                kinds[one].Parser.ReadKnown(bytes);
            }
            catch (InvalidProtocolBufferException)
            {
                refused++;
            }
            // Reached after a refusal as well, so the cost of failing is measured like that of
            // success.
            costliest = Math.Max(costliest, GC.GetAllocatedBytesForCurrentThread() - before);
        }

        // More than a tenth of the inputs must be refused, or the damage would prove little. The
        // next line then bounds the most expensive single run, which keeps a false length from
        // being reserved in memory before the bytes are there.
        Assert.That(refused, Is.GreaterThan(10_000));
        Assert.That(costliest, Is.LessThan(100_000));
    }

    /// <summary>
    /// Copies a random part from the start, anything from nothing to the whole, as the upper bound
    /// of Next is exclusive. Then it overwrites up to three bytes, possibly the same one twice; an
    /// empty copy has none to hit. The original array stays intact for later runs. In one case of
    /// four a field 1 is added whose length FF FF FF FF 07 reads as 2,147,483,647, the largest int,
    /// with a single byte behind it.
    /// </summary>
    private static byte[] Damaged(byte[] whole, Random chance)
    {
        var bytes = whole.AsSpan(0, chance.Next(whole.Length + 1)).ToArray();
        for (var hits = chance.Next(4); hits > 0 && bytes.Length > 0; hits--)
            bytes[chance.Next(bytes.Length)] = (byte)chance.Next(256);

        // A field that claims to be two billion bytes long, followed by hardly any.
        return chance.Next(4) == 0 ? [.. bytes, 0x0A, 0xFF, 0xFF, 0xFF, 0xFF, 0x07, 0x01] : bytes;
    }

    /// <summary>
    /// Sets each field of a message, going down into the messages inside it, so that the damage can
    /// strike any of them. This ends only as long as no message contains itself, directly or
    /// through others.
    /// </summary>
    private static IMessage Filled(MessageDescriptor kind)
    {
        var message = kind.Parser.ParseFrom([]);
        foreach (var field in kind.Fields.InFieldNumberOrder())
        {
            // The values are chosen to take several bytes: -5 needs ten, 300 needs two, and 1 <<
            // 40 does not fit into 32 bits. The last arm gives a ulong, so a field of a type not
            // named here must accept one.
            object value = field.FieldType switch
            {
                FieldType.String => "some text",
                FieldType.Message => Filled(field.MessageType),
                FieldType.Bool => true,
                FieldType.Int32 => -5,
                FieldType.UInt32 => 300u,
                FieldType.Int64 => 1L << 40,
                _ => 1UL << 40,
            };
            // A repeated field cannot be set through its accessor; its list is fetched and gets
            // one element.
            if (field.IsRepeated) ((IList)field.Accessor.GetValue(message)).Add(value);
            else field.Accessor.SetValue(message, value);
        }
        return message;
    }

    /// <summary>
    /// The schema of the game server is asked first, so its message wins if both have one of that
    /// name. A name found in neither gives null, and the test that asked for it fails.
    /// </summary>
    private static MessageDescriptor Kind(string name) =>
        GameServerProtoReflection.Descriptor.FindTypeByName<MessageDescriptor>(name)
        ?? GameProtoReflection.Descriptor.FindTypeByName<MessageDescriptor>(name);

    /// <summary>
    /// FromHexString accepts no blanks, so those that part the bytes for the reader are taken out
    /// first.
    /// </summary>
    private static byte[] Bytes(string hex) => Convert.FromHexString(hex.Replace(" ", ""));
}
