import type { TextKey } from '#cache/names';
import { book, tellPurse } from '#common/items/awards';
import { Mgr } from '#common/Mgr';
import { showMatch } from '#common/navigation/places';
import { request } from '#common/page/requests';
import { BagData } from '#data/BagData';
import { PlayerRecord } from '#data/PlayerRecord';
import { UserConfigData } from '#data/UserConfigData';
import { repeat, rotateTo, sequence } from '#engine/actions/index';
import type { Node } from '#engine/Node';
import { LNotificationCenter } from '#GameUtils/LNotificationCenter';
import { NotifyKey } from '#GameUtils/NotifyKey';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { ItemId } from '#rules/ItemId';
import type { ItemRow } from '#rules/Tables';
import type { ItemCard } from './ItemCard';

/** What a player can do with an item. */
export type ItemAction = 'give' | 'open' | 'buy' | 'sell' | 'view' | 'redeem' | 'use' | 'challenge';

const [phoneShard, matchTicket] = [ItemId.PhoneShard, ItemId.MatchTicket];
const timeStones = [ItemId.TimeBullet, ItemId.Jade];
/** The cannon's multiples from which phone credit is paid out and contests are open. */
const [creditMultiple, matchMultiple] = [15_000, 10_000];
/** Seconds for which a box shakes before it shows its contents. */
const openingTime = 2;

const [box, phoneBill, used] = [10, 5, 6];

/** If several actions are possible for an item, the last one is offered. */
const rules: readonly [action: ItemAction, holds: (row: ItemRow) => boolean][] = [
  ['give', ({ GiveVip }) => GiveVip !== -1 && mayGive()],
  ['open', ({ ItemType }) => ItemType === box],
  ['buy', ({ Buy }) => Buy === 1],
  ['sell', ({ Sell, VipLevel }) => Sell === 1 && PlayerRecord.VipLevel() >= VipLevel],
  ['view', ({ Compose }) => Compose === 1],
  ['redeem', ({ ItemType }) => ItemType === phoneBill],
  ['use', ({ ItemType }) => ItemType === used],
  ['challenge', ({ ID }) => timeStones.includes(ID)],
];

export const actionOf = (row: ItemRow): ItemAction | null => rules.findLast(([, holds]) => holds(row))?.[0] ?? null;

const names: Record<ItemAction, TextKey> = {
  give: 'tip_489',
  open: 'tip_522',
  buy: 'tip_524',
  sell: 'tip_526',
  view: 'tip_475',
  redeem: 'game_147',
  use: 'tip_320',
  challenge: 'tip_530',
};

/** The text on the action's button. */
export const actionName = (action: ItemAction, { ID }: ItemRow): TextKey =>
  action === 'open' && ID === ItemId.TreasureChest ? 'game_1589' : names[action];

/** What each action does. Actions that aren't listed are possible only in a room. */
const deeds: { [Action in ItemAction]?: (row: ItemRow, count: number, card: ItemCard) => void } = {
  give({ ID, GiveVip }, count) {
    if (GiveVip > PlayerRecord.VipLevel()) Mgr.alertTxt('game_240');
    else if (count <= 0) Mgr.alertTxt('tip_521');
    else Mgr.showWin2('Win2Give', (_window, gift) => gift.init(ID));
  },
  open({ ID }, count, card) {
    if (count <= 0) Mgr.alertTxt('game_280');
    else open(card, ID, ID === ItemId.TreasureChest ? count : 1);
  },
  buy: ({ ID }) => Mgr.showWin2('Win2ShenDengBuy', (_window, heap) => heap.init(ID)),
  sell({ ID }, count, card) {
    if (count <= 0) {
      Mgr.alertTxt('game_280');
      return;
    }
    sellItems(card, ID, count);
    card.onSelling?.();
  },
  redeem({ ID, Name }, count) {
    if (PlayerRecord.Cannon() < creditMultiple) Mgr.alertTxt('tip_527');
    else if (count <= 0) Mgr.alertTxt('game_280');
    else Mgr.showWin2('Win1duihuan', (_window, form) => form.init({ ID, Desc: Name, Icon: `item_${ID}`, Type: 1, UseType: 1 }));
  },
  use({ ID }) {
    if (ID === phoneShard) Mgr.alertTxt('tip_529');
    if (ID !== matchTicket) return;
    if (PlayerRecord.Cannon() < matchMultiple) Mgr.alertTxt('tip_528');
    else if (PlayerRecord.VipLevel() < leastVip('matchSwitchVip')) Mgr.alertTxt('tip_28');
    else showMatch();
  },
};

/** Whether the action can be done here. If not, its button only says what the item is for. */
export const canAct = (action: ItemAction): boolean => action in deeds;

/** Whether the action needs an item that the player has. */
export const spends = (action: ItemAction): boolean => ['give', 'open', 'sell', 'redeem'].includes(action);

export function act(action: ItemAction, row: ItemRow, card: ItemCard): void {
  deeds[action]?.(row, BagData.getItemCnt(row.ID), card);
}

/** Sells an item. The player gets the gold even if the page has been closed before the answer. */
function sellItems(owner: ItemCard, ID: number, SellCounts: number): void {
  request({
    owner,
    name: 'SellProp',
    body: { ID, SellCounts },
    answered({ Counts = 0, SellScore = 0 }) {
      BagData.setItemCnt(ID, Counts);
      book([{ ID: ItemId.Gold, Counts: SellScore }]);
      tellPurse();
      LNotificationCenter.postNotification(NotifyKey.ON_BAG_DATA_UPDATE);
      Mgr.alertTxt(`${i18nMgr._getLabel('tip_459').trimEnd()} ${fullNumber(SellScore)} ${i18nMgr._getLabel('tip_458')}` as string);
    },
  });
}

/** Opens boxes. The contents belong to the player at once, but are shown only when the box has opened. */
function open(card: ItemCard, ID: number, UseMun: number): void {
  request({
    owner: card,
    name: 'UsePropLoginReq',
    body: { ID, UseMun },
    answered({ LeftLimitCnts = 0, LeftCounts = 0, Info }) {
      if (LeftLimitCnts === 0) {
        Mgr.alertTxt('tip_476');
        return;
      }
      const items = Info?.Info ?? [];
      book(items);
      tellPurse();
      BagData.setItemCnt(ID, LeftCounts);
      LNotificationCenter.postNotification(NotifyKey.ON_BAG_DATA_UPDATE);
      if (!card.isValid) return;
      shake(card.itemIcon.node);
      card.scheduleOnce(() => Mgr.showWin3AlertDrop(items, null, false), openingTime);
    },
  });
}

function shake(node: Node): void {
  const swing = 0.1;
  node.stopAllActions();
  node.runAction(sequence(repeat(sequence(rotateTo(swing, 9), rotateTo(swing, -9)), openingTime / swing / 2), rotateTo(swing, 0)));
}

/** Whether the player may give items away. In the home region only players at trusted addresses may. */
function mayGive(): boolean {
  return PlayerRecord.VipLevel() >= leastVip('itemGiveVip') && (!UserConfigData.isLand || UserConfigData.isIpWhite());
}

/** The VIP level that the channel requires, or 0. */
const leastVip = (key: string) => Number(UserConfigData.getControllerByKey(key)) || 0;
