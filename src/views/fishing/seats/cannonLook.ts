import { BagData } from '#data/BagData';
import { CannonData } from '#data/CannonData';
import { FuncFishing } from '../room/FuncFishing';
import { ModuleDanTouUVAni } from './ModuleDanTouUVAni';
import type { CannonLook } from './SeatCannon';

/** The wings that are larger than others, and the cannon on which wings are upside down. */
const largeWings = 10302;
const hanging = 10235;

/** Returns the looks of a cannon with its wings. They depend on the multiple, too. */
export function cannonLook(cannon: number, wing: number | null, multiple: number): CannonLook {
  const size = wing === largeWings ? 0.8 : 0.9;
  return {
    id: cannon,
    cannon: ModuleDanTouUVAni.has(cannon) ? '' : FuncFishing.getPaoaniPath(cannon, multiple),
    speed: BagData.getCannonCfg(cannon)?.AniTime,
    wing: wing === null ? undefined : CannonData.getWingCfg(wing)?.AniPath,
    wingScale: [size, cannon === hanging ? -size : size],
  };
}
