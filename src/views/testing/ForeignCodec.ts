import type { AnswerOf } from '#proto/answers';
import { Codec, type FieldRow, type Schema } from '#proto/codec';
import { readFrames } from '#proto/frame';
import { type Draft, type MessageName, messages, type ResponseOf } from '#proto/messages';
import { type ScalarName, scalars } from '#proto/scalars';

/** Lists that every server must send in the same order, each by its body and its field, and the reasons. */
const ordered = {
  'The main prize comes first.': ['PropInfo.Info', 'PalaceInfoData.Item', 'PalaceRecordData.Item', 'DragonInfoData.Item'],
  'The best or the latest comes first.': [
    'GiftRecordResp.Info',
    'MailInfoResp.MailInfo',
    'QiXiMiXinRankListResp.Info',
    'SCGetLotteryInfo.WinnerRank',
    'SCGetMyAllLottery.Info',
    'SCGetYueBingRecord.Record',
    'WishHitRecordResp.LuckUserHitRecords',
    'WishHitRecordResp.RankUserHitRecords',
    'XianWaAwardHistoryResp.AwardHistory',
  ],
  'The first one is chosen when its page opens.': ['GrowthfundInfoResp.Info', 'GuaJiConvertVoucherInfoResp.List'],
  'The first room of a kind and level is the usual one.': ['GameServerInfoResp.Options'],
  'There is one for each chair.': ['GameScene.RechInfo'],
  'There is one for each day or week.': [
    'NationalDayInfoResp.LoginInfo',
    'HolidayGiftBagInfoResp.GotState',
    'DoubleDanInfoResp.LoginInfo',
    'ZhanLingWeekTaskInfoResp.WeekInfo',
    'XinShouSevenHappyInfoResp.AwardList',
  ],
  'There is one for each draw, and they are shown one after the other.': [
    'TehuiAwardResp.AwardMessage',
    'TehuiAwardResp.FinalAwardMessage',
    'QiXiTiaoZhanResp.TiaoZhanRes',
    'PalaceSeekResp.AwardMessage',
    'SCBYCJBuy.Reward',
  ],
  'There is one for each field of a wheel or a board.': [
    'DrakanConfigInfo.DrakanCfg',
    'PalaceConfigInfoResp.PalaceConfig',
    'YueXiaYouYuanInfoResp.FloorInfo',
    'LuckBoxDeadInfoResp.luckBoxCfg',
    'LuckBoxClentCfgNode.Award',
    'LongNvXunBaoInfoResp.ProgressArray',
    'LongNvXunBaoInfoResp.StepAward',
  ],
  'There is one for each row of the page.': [
    'AddRechargeInfoResp.TotalGotState',
    'BossIntegralInfoResp.Info',
    'BossIntegralRankListResp.Info',
    'DoubleDanInfoResp.CatchFishInfo',
    'DoubleDanInfoResp.RechargeGiftInfo',
    'GetYearExchangeInfoResp.infos',
    'GetYearExchangeInfoResp.CfgData',
    'GuaJiInfoResp.ShipInfo',
    'GuaJiShipInfo.SelectInfo',
    'LuckyTurntableInfoResp.GotState',
    'NationalDayInfoResp.ActiveInfo',
    'NianShouTurnTableInfoResp.TurnTimesAward',
    'PoolInfoResp.Config',
    'AwardPoolInfo.Award',
    'QiXiDailyRechargeResp.Info',
    'SCGetZhongQiuYingFu.GiftInfo',
    'SCYJJSJoin.PersonalPool',
    'SCYuanJieJinShengInfo.PersonalPool',
    'ShiYiTeHuiInfoResp.Info',
    'WealthFundResp.WealthFunds',
    'ZhongQiuShangYueInfoResp.TaskList',
  ],
  'They fill the gaps of a text.': ['BroastcastMessage.Params'],
};
const keepsOrder: ReadonlySet<string> = new Set(Object.values(ordered).flat());

type Fields = Record<string, unknown>;

/**
 * What other servers do: "zeros" leaves out numbers that are 0, flags that are false and empty texts; "fills" sends them where our server
 * sends nothing; "order" turns lists of records round, unless their order means something.
 */
export type Habit = 'zeros' | 'fills' | 'order';

/** What a server sends for a value of that kind that it doesn't have. */
const nothing = (kind: string): unknown => [0, false, '', '0'].find((value) => scalars[kind as ScalarName].fits(value));

/** Writes answers as another server may write them. */
export class ForeignCodec extends Codec {
  constructor(
    private readonly bodies: Schema,
    private readonly habits: readonly Habit[],
  ) {
    super(bodies);
  }

  override writeResponse<Name extends MessageName>(name: Name, body?: AnswerOf<Name> | Draft<ResponseOf<Name>>): Uint8Array<ArrayBuffer> {
    const whole = super.writeResponse(name, body);
    const type = messages[name][3];
    const [frame] = readFrames(whole).frames;
    if (!type || !frame) return whole;
    return super.writeResponse(name, this.spare(type, this.readResponse(name, frame.body) as object as Fields) as object);
  }

  private spare(type: string, body: Fields): Fields {
    const spared: Fields = {};
    for (const field of this.bodies[type] ?? []) {
      const [name, , kind, list] = field;
      const isScalar = !(kind in this.bodies);
      const value = body[name] ?? (isScalar && this.habits.includes('fills') ? nothing(kind) : undefined);
      if (isScalar) {
        // In lists of numbers, each has its place.
        if (list || !this.habits.includes('zeros') || (value && value !== '0')) spared[name] = value;
      } else if (list) {
        const records = (value as Fields[]).map((one) => this.spare(kind, one));
        spared[name] = this.habits.includes('order') && !this.isOrdered(type, field) ? records.reverse() : records;
      } else if (value) spared[name] = this.spare(kind, value as Fields);
    }
    return spared;
  }

  /** Lists of players are ordered, too: the best or the latest one comes first. Only at a table each has a chair. */
  private isOrdered(type: string, [name, , kind]: FieldRow): boolean {
    const tellsNames = this.bodies[kind]?.some(([field]) => field === 'NickName' || field === 'Nick');
    return keepsOrder.has(`${type}.${name}`) || (tellsNames === true && kind !== 'PlayerInfo');
  }
}
