import { place } from '#art/draw';
import { goldCoin } from '#art/effects/coin';
import { prizePlate } from '#art/effects/prizePlate';

/** The plate for cannons that have none of their own. */
export default prizePlate({ emblem: place(0, 0, goldCoin(0), { scale: 1.65 }), colour: '#1f7ae0' }, 'ZP_appear_gold');
