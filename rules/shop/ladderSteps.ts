import { OfferFamily } from '../OfferFamily';
import type { OfferRow } from '../Tables';

type Step = Pick<OfferRow, 'type' | 'gift_desc3'>;

/** The multiple that a step of the cannon's ladder unlocks, or 0 for other packs. */
export const multipleOf = ({ type, gift_desc3 }: Step): number => (type === OfferFamily.Ladder ? Number(gift_desc3) : 0);

/** The name of a pack for players who have its multiple already and buy only its power stones. It is undefined for all others. */
export function nameOfReached(step: Step, highest: number): 'ui_shop_stones' | undefined {
  const multiple = multipleOf(step);
  return multiple > 0 && multiple <= highest ? 'ui_shop_stones' : undefined;
}
