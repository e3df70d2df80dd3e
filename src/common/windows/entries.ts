import type { WindowName } from '../navigation/names';
import type { RedTypeName } from '../redPoints/RedType';

/** A button of the lobby or the room that leads to a window. */
export interface Entry {
  readonly window: WindowName;
  /** The tracking point that is sent with each tap. */
  readonly point?: number;
  /** The server's switch for it, if that has another name than the button. */
  readonly switch?: string;
  /** The type whose state the button's red point shows. */
  readonly red?: RedTypeName;
  /** The red point's position if the picture doesn't reach into the corner, as a fraction of half the button's size. */
  readonly redAt?: readonly [x: number, y: number];
}

const inward = [0.7, 0.6] as const;

/** All entries by the names of their buttons. */
export const entries = {
  bagBtn: { window: 'Win1NewBag', point: 26, switch: 'bag', redAt: inward },
  giftBtn: { window: 'Win1GiftShop', point: 29, switch: 'giftSwitch', redAt: inward },
  taskBtn: { window: 'Win1Task', point: 33, red: 'task', redAt: inward },
  mailBtn: { window: 'Win1Mail', point: 35, switch: 'email', red: 'mail', redAt: inward },
  activityBtn: { window: 'Win1Activity', point: 114, switch: 'act', red: 'active', redAt: inward },
  shopBtn: { window: 'Win1Shop' },
  seriousShopBtn: { window: 'Win1MyseriousShop', point: 82, switch: 'MysteriousShop' },
  exchangeBtn: { window: 'Win1Exchange', point: 47, switch: 'GiftCodeShow' },
  goldCardBtn: { window: 'Win1SuperVip', point: 10 },
  vipBtn: { window: 'Win1VipPower', point: 14, red: 'vipPower' },
  growBtn: { window: 'Win1GrowthFund', point: 20, red: 'growthFund' },
  btnChkin: { window: 'Win1ChkIn', point: 46, red: 'signIns' },
  btnOntimereward: { window: 'Win1ontimeReward', point: 45 },
  newPlayerTaskBtn: { window: 'Win1NewPlayerTask' },
  findDragonBtn: { window: 'Win1TreasureHunt', point: 48, switch: 'Dragonmine' },
  btn_red: { window: 'Win1RedPackets' },
  shareBtn: { window: 'Win1NewRedPackets', switch: 'share', red: 'redPack' },
  phoneBtn: { window: 'Win1BindTel', switch: 'bandPhone', red: 'phoneBlind' },
  pigBtn: { window: 'Win2Piggy', switch: 'Piggy' },
  ArtifactBtn: { window: 'Win1Artifact', switch: 'OpenFaBao', red: 'ArtifactBtn', redAt: inward },
  rankBtn: { window: 'Win1Rank', point: 67 },
  caiShenBtn: { window: 'Win1GodOfWealth', red: 'caiShenBtn' },
  coinCritBtn: { window: 'Win1CoinCrit' },
  btnCrab: { window: 'Win2ExampleRecharge' },
  firstchargeBtn: { window: 'Win2FirstCharge' },
  csjjBtn: { window: 'Win1Csjj' },
  seaLegend: { window: 'Win1seaLegend' },
  fishKingBtn: { window: 'Win1fishingKingC' },
  callBossBtn: { window: 'Win1holyMonsterFish' },
  callBossBtnXuanWu: { window: 'Win1XuanWufish' },
  starPostBtn: { window: 'Win2StarPost' },
  betBtn: { window: 'Win1FiveColorFish' },
  xwGiftBtn: { window: 'Win2XuanWuGift' },
  sdhdBtn: { window: 'Win1ActivityDE', red: 'hzjActive' },
  qlsfBtn: { window: 'Win1ActivityQLSF', red: 'qlsf' },
  xsdzzBtn: { window: 'Win1XunShouDaZuoZhan', red: 'xsdzz' },
  qixiBtn: { window: 'Win1QiXiCG', red: 'qixicg' },
  qixiJNHBtn: { window: 'Win1QiXiJQJH', red: 'carnival' },
  octopusBtn: { window: 'Win1CrabPreview' },
  nextRoomBtn: { window: 'Win1WanFaPreview' },
  surpriseBtn: { window: 'Win1JingXiLB' },
  qhsdBtn: { window: 'Win1QiHangShengDian' },
  btnHHYY: { window: 'Win1HuaHaoYueYuan', red: 'moon' },
  SaiJiBtn: { window: 'Win1SaiJi', switch: 'ZLShow', red: 'sjZL', redAt: [0.7, 0.2] },
} as const satisfies Record<string, Entry>;

export type EntryName = keyof typeof entries;

export const findEntry = (button: string): Entry | undefined => (Object.hasOwn(entries, button) ? entries[button as EntryName] : undefined);
