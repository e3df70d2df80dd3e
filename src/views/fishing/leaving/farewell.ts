import { PlayerRecord } from '#data/PlayerRecord';
import { GameSceneData } from '#data/room/GameSceneData';
import { fullNumber } from '#GameUtils/numbers';
import { i18nMgr } from '#i18n/i18nMgr';
import { ItemId } from '#rules/ItemId';

/** The bomb heads, from the best to the least, and the texts about what they have won. */
const bombs = [
  { item: ItemId.GoldBullet, text: 'tip_879' },
  { item: ItemId.SilverBullet, text: 'tip_880' },
  { item: ItemId.BronzeBullet, text: 'tip_881' },
] as const;

/**
 * Returns what a player must read before leaving: what the bomb heads have won in this room, or what the player will lose. Returns null if
 * there is nothing to say. `won` is the gold by item.
 */
export function farewell(won: ReadonlyMap<number, number>): string | null {
  if (won.size > 0) return bombsWon(won);
  if (GameSceneData.isRoom('by', 2) && PlayerRecord.getCrabInfo()?.some((count) => count > 0)) return 'tip_64';
  const losesCoins = GameSceneData.isByOrCPL() && GameSceneData.getCacheRoomInfo()?.Level === 4 && PlayerRecord.getDragonKingCoin() > 0;
  return losesCoins ? 'tip_65' : null;
}

function bombsWon(won: ReadonlyMap<number, number>): string {
  const tell = (text: string, coins: number) => i18nMgr._getLabel(text, [fullNumber(coins)]);
  const each = bombs.map(({ item, text }) => (won.get(item) ? tell(text, won.get(item) ?? 0) : ''));
  const total = [...won.values()].reduce((sum, coins) => sum + coins, 0);
  return [i18nMgr._getLabel('tip_878'), ...each, tell('tip_882', total), i18nMgr._getLabel('tip_883')].join('');
}
