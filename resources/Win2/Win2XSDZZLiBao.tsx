import { ItemId } from '#rules/ItemId';
import { Win2XSDZZLiBao } from '#views/camps/Win2XSDZZLiBao';
import { festivalPacks } from './Win2YSLB';

/** Packs with swords for the battle of the camps. */
export default festivalPacks(Win2XSDZZLiBao, 'festival_gifts', ItemId.SpiritSword, 'treasure');
