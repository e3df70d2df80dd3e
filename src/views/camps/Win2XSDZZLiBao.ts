import { OfferFamily } from '#rules/OfferFamily';
import { FestivalPacks } from '../festivals/FestivalPacks';

/** Sells swords for the battle of the camps. */
export class Win2XSDZZLiBao extends FestivalPacks {
  protected readonly family = OfferFamily.Taming;
}
