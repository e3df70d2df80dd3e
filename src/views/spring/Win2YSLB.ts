import { OfferFamily } from '#rules/OfferFamily';
import { FestivalPacks } from '../festivals/FestivalPacks';

/** Sells warrior tokens for the wheel of the spring festival. */
export class Win2YSLB extends FestivalPacks {
  protected readonly family = OfferFamily.Warriors;
}
