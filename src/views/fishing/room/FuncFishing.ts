import { BagData } from '#data/BagData';
import { FuncCfg } from '#data/FuncCfg';
import { SpecialCannon } from '#data/room/cannons';
import { getRealFishKindId } from '#data/room/fishKinds';
import { getUserChairId } from '#data/room/seats';
import { type Action, shake } from '#engine/actions/index';
import type { Point } from '#engine/Matrix';
import { stage } from '#engine/Stage';
import { getCannonWing } from '#rules/cannonWing';
import type { FishRow } from '#rules/Tables';
import { guards } from '../bosses/worldBossKinds';
import { secondBarrel } from '../shots/arms';
import { seatPlace } from './seatPlaces';

/** Cannons with a pedestal of their own. */
const pedestals: Readonly<Record<number, string>> = {
  [SpecialCannon.Rocket]: 'dizhuo',
  [SpecialCannon.Launcher]: 'nuclear_set_0',
};

/** Small functions about cannons and fish. The room shares them with windows, and with shells and pages outside of this repository. */
export const FuncFishing = {
  getCannonWing,
  getRealFishKindId,

  /** The path of a cannon's skeleton. */
  getPaoaniPath(cannon: number, multiple = 0): string {
    if (cannon === SpecialCannon.Laser) return 'res/ani/pao/jiguangpao';
    const row = BagData.getCannonCfg(cannon);
    return row?.AniPath ?? `res/ani/pao/v${cannon}${cannon === 0 && multiple >= secondBarrel ? 'shuang' : ''}`;
  },

  /** The picture of a cannon's pedestal. */
  getCannonDiZuo(cannon: number): string {
    if (cannon >= 10201 && cannon <= 10210) return `paidodizuo_${cannon}`;
    return pedestals[cannon] ?? 'paotaidizuo';
  },

  /** The place of the player's seat, measured from the screen's upper left corner. */
  getMyCannonPosition(): Point {
    const { x, y } = seatPlace(getUserChairId());
    return { x, y: y - stage.height };
  },

  getXuanwuCfgbyKindid(kind: number): { skinName: string; name: string; spName: string; idx: number } {
    const { picture: skinName = '', name = '', spName = '' } = guards.get(kind) ?? {};
    return { skinName, name, spName, idx: Math.max(0, [...guards.keys()].indexOf(kind)) + 1 };
  },

  /** The row that describes a fish of that kind and role. */
  getFishCfg(kind: number, role?: number): FishRow | undefined {
    return FuncCfg.getFishCfg(getRealFishKindId(kind, role));
  },

  /** Called by shells outside, with the kind of a dead fish. */
  checkFishDeadJump(_kind: number): void {},

  shakeScreen: (times = 1): Action => shake(20, times),
  getShakeAct: (): Action => shake(16, 6),
  getShakeBossAct: (): Action => shake(16, 12),
};
