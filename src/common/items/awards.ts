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
  /** Called once, when the last page has gone in whatever way. */
  closeCallBack?: () => void;
  /** Marks every item as doubled by the VIP level. */
  isDoubleVip?: boolean;
}

/** What one pop-up shows. */
interface Page {
  items: AwardItem[];
  options: AwardOptions;
  closed: (() => void) | undefined;
}

const itemsOnPage = 12;
/** Seconds between two looks whether a page can be shown. */
const lookAgain = 0.2;

let pages: Page[] = [];
/** A page is shown or waits for its moment. */
let busy = false;
/** Who wants to show something once the last page has gone. */
const next: (() => void)[] = [];

/** Gives the player awards that another window shows: a cannon or wing among them is worn at once. */
export function credit(items: readonly AwardItem[]): void {
  book(items);
  for (const { ID = ItemId.Gold } of items) wear(ID);
  tellPurse();
}

/**
 * Gives the player awards without a sign of it, for what is still to be revealed. In a room they come to the seat, which
 * is the same purse, and the other seats learn of the gold.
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
 * Shows awards, twelve on a page and one page at a time. What comes while a page still waits joins it, so that who claims
 * thirty things at once doesn't look at thirty pages. Unless `isNew` is off the player has them at once: a page may
 * wait, and a balance that the server tells meanwhile knows of them already.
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
 * For games outside that pay by themselves: at a table the player gets what they have given, elsewhere it is theirs already.
 * `shown` tells how long each of it lasts.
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

/** Puts awards on the last page that waits, if they fit there. */
function joins(items: readonly AwardItem[], { isDoubleVip }: AwardOptions, closed: (() => void) | undefined): boolean {
  const last = pages.at(-1);
  if (!last || last.closed || last.options.isDoubleVip !== isDoubleVip) return false;
  const together = summed([...last.items, ...items]);
  if (together.length > itemsOnPage) return false;
  last.items = together;
  last.closed = closed;
  return true;
}

/** What stands there several times is told once. */
export function summed(items: readonly AwardItem[]): AwardItem[] {
  const sums: AwardItem[] = [];
  for (const item of items) {
    const same = sums.find((one) => isSame(one, item));
    if (same) same.Counts = (same.Counts ?? 0) + (item.Counts ?? 0);
    else sums.push({ ...item });
  }
  return sums;
}

/** What lasts for a time, or brings words of its own, stands alone. */
const isSame = (a: AwardItem, b: AwardItem) => a.ID === b.ID && isCounted(a) && isCounted(b);
const isCounted = ({ Counts, Expire, ShowExpire, Words }: AwardItem) => Boolean(Counts) && !Expire && !ShowExpire && !Words;

/** Ends when there is no award to look at any more; at once, if there is none. */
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
  // Before the lobby nobody is there to see it.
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

/** The player has gone: what still waits is theirs already, and nobody else's to see. */
export function forgetPages(): void {
  pages = [];
}

function goOn(): void {
  busy = false;
  showNext();
}

/** All that shows money shows it anew: the lobby's head, and the seat's plate. */
export function tellPurse(): void {
  LNotificationCenter.postNotification(G.NotifyKey.ON_UPDATE_USER_INFO);
  LNotificationCenter.postNotification(G.NotifyKey.ON_MATCH_BOSS_REFRESH);
}
