import { ItemId } from '#rules/ItemId';
import { OfferFamily } from '#rules/OfferFamily';
import { purseBonus } from '#rules/shop/purseBonus';
import type { Clock } from '../../Clock';
import { calendarOf } from '../../calendar';
import type { Goods } from './goods';

/** The `way` of orders that are paid with the purse app. */
export const byPurse = 'purse';

/** Whether these goods bring more now if they are paid with the purse app. */
export const isRaised = ({ kind }: Goods, clock: Clock): boolean => kind === OfferFamily.Vouchers && calendarOf(clock).isOpen('weekCharge');

/** The same goods with the bonus for paying with the purse app. */
export const raised = (goods: Goods): Goods => ({
  ...goods,
  items: goods.items.map(([item, count, seconds]) => [item, item === ItemId.Vouchers ? withBonus(count) : count, seconds]),
});

const withBonus = (count: number) => count + Math.ceil((count * purseBonus) / 100);
