/** Where a button of the lobby appears: only inside a drawer, in a bar, or in a bar as a drawer that contains other buttons. */
export enum HallBtnType {
  inside = 0,
  plain = 1,
  drawer = 2,
}

/** The lobby's buttons and their ids, by which the table of buttons names them. */
export const hallButtonIds = {
  goldBtn: 1,
  btnOntimereward: 2,
  exchangeBtn: 3,
  btnChkin: 4,
  vipBtn: 5,
  goldCardBtn: 6,
  growBtn: 7,
  findDragonBtn: 8,
  rankBtn: 9,
  caiShenBtn: 10,
  bagBtn: 11,
  giftBtn: 12,
  taskBtn: 13,
  activityBtn: 14,
  mailBtn: 15,
  ArtifactBtn: 16,
  newPlayerTaskBtn: 17,
  pigBtn: 18,
  qixiJNHBtn: 19,
  SaiJiBtn: 20,
  btnHHYY: 21,
  coinCritBtn: 22,
  moreBtn: 23,
  seriousShopBtn: 24,
  btn_red: 25,
  shareBtn: 26,
} as const;
export type HallButton = keyof typeof hallButtonIds;

/** A button of the lobby, as the web backend sets it up for the channel. */
export interface HallBtnRow {
  /** Decides what the button does. */
  Id: number;
  Type: HallBtnType;
  /** The bar with the button: 1 left, 2 bottom, 3 upper right. */
  Section: number;
  Order: number;
  /** The name of the button's node. It also finds the button's entry, which knows its switch and its red point. */
  NodeName: string;
  /** The button's picture. There is one for each language. */
  ResName: string;
  /** The lowest cannon multiple and the lowest VIP level at which a bar shows the button. */
  MultipleLimit: number;
  VipLimit: number;
  /** If set, a bar shows the button only while this activity runs. */
  activeId?: number;
  /** The ids of the buttons in a drawer, separated by commas. */
  DrawerContain?: string;
}
