/** How a button of the lobby stands: inside a drawer only, in a bar, or in a bar as a drawer with others in it. */
export enum HallBtnType {
  inside = 0,
  plain = 1,
  drawer = 2,
}

/** A button of the lobby, as the web backend lays it out for the channel. */
export interface HallBtnRow {
  /** Says what it does. */
  Id: number;
  Type: HallBtnType;
  /** Its bar: 1 left, 2 bottom, 3 upper right. */
  Section: number;
  Order: number;
  /** Also the name of its entry, which knows its switch and its red point. */
  NodeName: string;
  /** Its picture, drawn for each language. */
  ResName: string;
  /** The least highest cannon and the least VIP level that show it in a bar. */
  MultipleLimit: number;
  VipLimit: number;
  /** There it stands only while this activity runs. */
  activeId?: number;
  /** The ids of a drawer's buttons, by commas. */
  DrawerContain?: string;
}
