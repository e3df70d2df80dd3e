import type { ItemCount, TextKey } from './common';

/** A step of the newcomers' guide. */
export interface GuideRow {
  id: number;
  /** 1 comes with a multiple, 2 with items held, 3 is asked for by its id. */
  type: number;
  unlockmultiple: number;
  /** Opens a window of that kind in place of the pointing hand; 0 for none. */
  windowstyle: number;
  /** The item that lies ahead, and the multiple at which it comes; 0 for none. */
  hintword: number;
  hintunlock: number;
  hingive: number;
  /** 1: a hand points. */
  needguide: number;
  operation: TextKey;
  voiceid: string;
  playtimes: number;
  item: ItemCount[];
}

/** Where a pop-up leads. */
export interface PopupRow {
  Id: number;
  GoType: number;
  GoTarget: number;
  /** For whoever edits the table; never shown. */
  TargetTitle: string;
}

/** A point that is reported to the web backend when the player passes it. */
export interface TrackingRow {
  Id: number;
  /** For whoever edits the table; never shown. */
  describe: string;
  /** How often it is sent for one player on one device; 0 for always. */
  marktime: number;
  /** 1 a cannon's multiple was unlocked, 2 anything else. */
  Type: number;
  Multiple: number;
}

/** A value that features read by its name. */
export interface DefineRow {
  ID: number;
  Variable: string;
  Value1?: number;
  Value2?: number;
  Value3?: number;
  Value4?: number;
  /** Lists, each of the form that its feature wants. */
  Value5?: unknown[];
  Value6?: unknown[];
  Desc?: TextKey;
}

export interface TitleRow {
  ID: number;
  Name: TextKey;
}
