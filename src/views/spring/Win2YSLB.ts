import { OfferFamily } from '#rules/OfferFamily';
import { FestivalPacks } from '../festivals/FestivalPacks';

/** Warrior tokens, for the wheel of the spring festival. */
export class Win2YSLB extends FestivalPacks {
  protected readonly family = OfferFamily.Warriors;
}
