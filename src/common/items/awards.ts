import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { ownPurse } from '#data/room/ownPurse';
import type { Node } from '#engine/Node';
import { guarded } from '#engine/report';
import { consoleLog } from '#GameUtils/consoleLog';
import { G } from '#GameUtils/G';
import { gamestate } from '#GameUtils/gamestate';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { UtilsCoroutine } from '#GameUtils/UtilsCoroutine';
import type { AwardItem } from '#rules/AwardItem';
import { ItemId } from '#rules/ItemId';
import { connectionLost } from '../navigation/connectionLost';
import type { ScriptOf } from '../navigation/names';
import { sceneBase, sceneName } from '../navigation/sceneBase';
import { wear } from './wear';

export interface AwardOptions {
  /** Called once, when the last page has closed for whatever reason. */
  closeCallBack?: () => void;
  /** Whether to mark every item as doubled by the VIP level. */
  isDoubleVip?: boolean;
}

/** The contents of one pop-up. */
interface Page {
  items: AwardItem[];
  options: AwardOptions;
  closed: (() => void) | undefined;
}

const itemsOnPage = 12;
/** How many seconds to wait before checking again whether a page can be shown. */
const lookAgain = 0.2;

let pages: Page[] = [];
/** Whether a page is open or waits until it can be. */
let busy = false;
/** Functions to call when no page is left. */
const next: (() => void)[] = [];

/** Gives the player awards that another window shows. Cannons and wings among them are put on at once. */
export function credit(items: readonly AwardItem[]): void {
  book(items);
  for (const { ID = ItemId.Gold } of items) wear(ID);
  tellPurse();
}

/**
 * Gives the player awards without showing them, because they are revealed later. In a room they go to the player's seat, which has the same
 * balance, and the other players at the table learn of the gold.
 */
export function book(items: readonly AwardItem[]): void {
  const purse = gamestate.chkCanSendInFishing() ? ownPurse : PlayerRecord;
  for (const { ID = ItemId.Gold, Counts = 0, Expire } of items) {
    if (ID === ItemId.Gold) purse.addScore(Counts);
    else if (ID === ItemId.Diamonds) purse.addDiamond(Counts);
    else if (ID === ItemId.Tickets) purse.addLottery(Counts);
    else BagData.addItemCnt(ID, Counts, Expire);
  }
}

/**
 * Shows awards, twelve on a page and one page at a time. New awards are added to a page that still waits, so that a player who claims
 * thirty things at once needn't close thirty pages. The player gets the awards at once, unless `isNew` is false: a page may wait for long,
 * and a balance that the server sends meanwhile includes them already.
 */
export function showWin3AlertDrop(
  items: readonly AwardItem[] | null,
  options?: AwardOptions | null,
  isNew = true,
  closed?: () => void,
): void {
  if (!items?.length) return;
  if (isNew) book(items);
  tellPurse();
  const { closeCallBack, ...shown } = { ...options };
  if (joins(items, shown, closed ?? closeCallBack)) return;
  for (let from = 0; from < items.length; from += itemsOnPage) {
    const isLast = from + itemsOnPage >= items.length;
    pages.push({
      items: items.slice(from, from + itemsOnPage),
      options: shown,
      closed: isLast ? (closed ?? closeCallBack) : undefined,
    });
  }
  showNext();
}

/**
 * For games outside of this repository that give their own awards. At a table the player gets the awards here; elsewhere they have them
 * already. `shown` tells for how long each of them lasts.
 */
export function showAward(shown: readonly AwardItem[] | null, real: readonly AwardItem[] | null, done?: () => void): void {
  if (!shown?.length || !real?.length) return;
  const items = real.map((item, i) => ({ ...item, ShowExpire: shown[i]?.ShowExpire ?? shown[i]?.Expire }));
  showWin3AlertDrop(items, null, gamestate.chkCanSendInFishing(), () => {
    LNotificationCenter.postNotification(G.NotifyKey.ON_RECHANGE_COMPLETED);
    tellPurse();
    done?.();
  });
}

/** Adds awards to the last page that waits. Returns false if they don't fit there. */
function joins(items: readonly AwardItem[], { isDoubleVip }: AwardOptions, closed: (() => void) | undefined): boolean {
  const last = pages.at(-1);
  if (!last || last.closed || last.options.isDoubleVip !== isDoubleVip) return false;
  const together = summed([...last.items, ...items]);
  if (together.length > itemsOnPage) return false;
  last.items = together;
  last.closed = closed;
  return true;
}

/** Adds up awards of the same item. */
export function summed(items: readonly AwardItem[]): AwardItem[] {
  const sums: AwardItem[] = [];
  for (const item of items) {
    const same = sums.find((one) => isSame(one, item));
    if (same) same.Counts = (same.Counts ?? 0) + (item.Counts ?? 0);
    else sums.push({ ...item });
  }
  return sums;
}

/** Awards that expire or have a text of their own are never added up. */
const isSame = (a: AwardItem, b: AwardItem) => (a.ID ?? ItemId.Gold) === (b.ID ?? ItemId.Gold) && isCounted(a) && isCounted(b);
const isCounted = ({ Counts, Expire, ShowExpire, Words }: AwardItem) => Boolean(Counts) && !Expire && !ShowExpire && !Words;

/** Resolves when all award pages have been closed; at once, if there are none. */
export function awardsSeen(): Promise<void> {
  return new Promise((goOn) => {
    next.push(goOn);
    showNext();
  });
}

function showNext(): void {
  if (busy) return;
  if (pages.length === 0) {
    for (const goOn of next.splice(0)) goOn();
    return;
  }
  busy = true;
  // Before the login is done, pages wait.
  const base = sceneName() && sceneName() !== 'ViewLogin' ? sceneBase() : null;
  if (!base || connectionLost.isShowing) {
    UtilsCoroutine.waitByKey('award page', lookAgain, goOn);
    return;
  }
  const own = pages;
  const page = own.shift() as Page;
  const { items, options, closed } = page;
  consoleLog('====通用恭喜获得===:', items);
  const prepare = (window: Node) =>
    (window.getComponent('Win3AlertDrop') as ScriptOf<'Win3AlertDrop'> | null)?.onSetDropInfos(items, options);
  base.showWin(3, 'Win3AlertDrop', prepare, {
    gone(end) {
      if (end === 'late') own.unshift(page);
      else if (closed) guarded('awards', closed);
      goOn();
    },
  });
}

/** Drops the pages that wait, because the player has logged out. They have those awards already, and the next player must not see them. */
export function forgetPages(): void {
  pages = [];
}

function goOn(): void {
  busy = false;
  showNext();
}

/** Makes everything that shows the player's money show the new balance: the lobby's header, and the plate at their seat. */
export function tellPurse(): void {
  LNotificationCenter.postNotification(G.NotifyKey.ON_UPDATE_USER_INFO);
  LNotificationCenter.postNotification(G.NotifyKey.ON_MATCH_BOSS_REFRESH);
}
