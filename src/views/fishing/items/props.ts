import { FunSwitchManager } from '#common/windows/FunSwitchManager';
import { GAME_SFX } from '#GameUtils/GAME_SFX';
import { ItemId } from '#rules/ItemId';
import type { TimedState } from '../room/TimedStates';

/** An item of the bar. */
export interface Prop {
  item: number;
  /** What runs while it works. */
  state: TimedState;
  /** From the bar's middle. */
  x: number;
  /** On narrow screens, between the cannons, the bar has two rows. */
  narrow: readonly [x: number, y: number];
  /** In contests it stands here, or not at all. */
  matchX: number | null;
  /** The least multiple that the player must have unlocked, and the VIP level for buying one. */
  cannon: number;
  vip: number;
  /** Tracking point, for those that come from the bag. */
  point: number;
  /** Said when it runs already, or the laser has no use for it; the others show that well enough. */
  blocked?: string;
  sound?: string;
  /** A long press uses it again and again, a tap ends that: where it is remembered, and what is said. */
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
