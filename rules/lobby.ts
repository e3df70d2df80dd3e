/** Where a button of the lobby appears: only inside a drawer, in a bar, or in a bar as a drawer that contains other buttons. */
export enum HallBtnType {
  inside = 0,
  plain = 1,
  drawer = 2,
}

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
