import type { ChannelRow } from '../ChannelRow';
import { QyxManager, WDManager, XkwManager } from './askedServers';
import { BBManager, HuaWeiManager, QuickManager, XiaoMiManager, YinfanManager } from './hostSdks';
import { FqlManager, KQVDFqlManager, YHSGManager, YiTeManager } from './loginPages';
import { CzManager, JdjcManager, S7KManager, TianJiManager, TYYManager } from './openPages';
import { GHuiManager, IQiYih5Manager, IQiYiManager, STangManager } from './parentPages';
import { BNLManager, JJWQPManager } from './reporting';
import { SdwKQVDManager, SdwManager } from './sdwPages';
import {
  Game8UManager,
  HeiMaManager,
  LvYeManager,
  TTOSManager,
  XCHDManager,
  YMXKManager,
  YouYouManager,
  Yx360Manager,
} from './signedPages';
import { KWYManager, NaLanManager, XjmnManager, XXGameManager, YiNiuManager, ZMHYManager } from './xgPages';

/** The channels of other companies, by the platform codes of their pages. */
export const channels: Readonly<Partial<Record<number, ChannelRow>>> = {
  1000: WDManager,
  10001: FqlManager,
  10002: QyxManager,
  10003: SdwManager,
  10004: XjmnManager,
  10013: HuaWeiManager,
  10019: YinfanManager,
  10023: BNLManager,
  10024: XkwManager,
  10025: JdjcManager,
  10027: STangManager,
  10028: TYYManager,
  10031: XiaoMiManager,
  10033: YiTeManager,
  10039: LvYeManager,
  10040: S7KManager,
  10041: YouYouManager,
  10045: YMXKManager,
  10046: Yx360Manager,
  10047: TTOSManager,
  10049: XXGameManager,
  10052: YiNiuManager,
  10057: KWYManager,
  10058: YHSGManager,
  10059: NaLanManager,
  10060: { ...QuickManager, prefix: 'quick10060_' },
  10061: TianJiManager,
  10062: XkwManager,
  10063: ZMHYManager,
  10064: HeiMaManager,
  10073: JJWQPManager,
  10074: Game8UManager,
  10076: IQiYiManager,
  10077: IQiYih5Manager,
  10079: XCHDManager,
  10080: GHuiManager,
  20001: QuickManager,
  20002: CzManager,
  20003: BBManager,
  20005: SdwKQVDManager,
  20008: KQVDFqlManager,
  20009: YHSGManager,
};
