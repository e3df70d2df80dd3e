import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { GAME_SFX } from '#GameUtils/GAME_SFX';
import { ItemId } from '#rules/ItemId';
import type { TimedState } from '../room/TimedStates';

/** An item of the bar at the bottom of the screen. */
export interface Prop {
  item: number;
  /** The state that is active at the seat while the item works. */
  state: TimedState;
  /** The button's distance from the bar's middle. */
  x: number;
  /** The button's place on narrow screens, where the bar has two rows between the cannons. */
  narrow: readonly [x: number, y: number];
  /** The button's place in contests. Null if the item can't be used there. */
  matchX: number | null;
  /** The lowest multiple that the player must have unlocked to use the item, and the lowest VIP level that can buy it. */
  cannon: number;
  vip: number;
  /** The number that is sent to the statistics when the item is taken from the bag. */
  point: number;
  /** The text that is shown if the item is already active, or if the laser has no use for it. Without it nothing is said. */
  blocked?: string;
  sound?: string;
  /** A long press uses the item again and again, a tap ends that. `flag` is the setting that remembers it, `on` and `off` are the texts. */
  auto?: { flag: 'SUODINGAUTO' | 'KUANGBAOAUTO'; on: string; off: string; isOpen(): boolean };
}

export const props: readonly Prop[] = [
  {
    item: ItemId.Lock,
    state: 'lock',
    x: -120,
    narrow: [-40, 84],
    matchX: -60,
    cannon: 0,
    vip: 0,
    point: 102,
    blocked: 'tip_92',
    sound: GAME_SFX.skill_suoding,
    auto: { flag: 'SUODINGAUTO', on: 'tip_85', off: 'tip_84', isOpen: () => FunSwitchManager.isOpenAutoSuodingSkill() },
  },
  { item: ItemId.Freeze, state: 'freeze', x: -40, narrow: [40, 84], matchX: null, cannon: 0, vip: 0, point: 103 },
  {
    item: ItemId.Rage,
    state: 'double',
    x: 40,
    narrow: [-40, 0],
    matchX: 40,
    cannon: 300,
    vip: 1,
    point: 105,
    sound: GAME_SFX.skill_rage,
    auto: { flag: 'KUANGBAOAUTO', on: 'tip_87', off: 'tip_86', isOpen: () => FunSwitchManager.isOpenAutoKuangbaoSkill() },
  },
  {
    item: ItemId.Scatter,
    state: 'split',
    x: 120,
    narrow: [40, 0],
    matchX: null,
    cannon: 400,
    vip: 2,
    point: 104,
    sound: 'effect/skill_split',
  },
];
