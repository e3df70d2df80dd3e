import { GAME_SFX } from '#GameUtils/GAME_SFX';
import { fireKirins, kirins } from '#rules/sea/stages';
import type { Strip } from '../looks';

/** One thing that a year beast does. */
export interface Act {
  /** The ending of its strip's name, and the strip's last picture. Without one nothing is seen. */
  strip?: readonly [ending: string, last: number];
  /** Seconds until the next. A shorter strip is repeated. */
  seconds: number;
  /** It doesn't walk meanwhile. */
  stands?: boolean;
  /** Nothing can hit it. */
  hides?: boolean;
  sound?: string;
}

export interface Beast {
  acts: readonly Act[];
  /** After the last act this one follows. */
  again: number;
  /** The strip with which it flees. */
  flees: readonly [ending: string, last: number];
  fleeing: string;
  /** Beaten, it strikes for its catcher with these in turn, and ends in that. */
  strikes: readonly (readonly [ending: string, last: number])[];
  ends: { atlas: string; stem: string; last: number; size: number; sound: string };
}

/** Seconds for which a picture stays; when it strikes and at its end, less. */
export const pace = 0.15;
export const quick = 2 / 30;
const once = (ending: string, last: number, more: Partial<Act> = {}): Act => ({
  strip: [ending, last],
  seconds: (last + 1) * pace,
  ...more,
});

const kirin: Beast = {
  acts: [
    { seconds: 2, stands: true, hides: true, sound: GAME_SFX.nschu },
    once('cc', 50, { stands: true, hides: true }),
    { strip: ['zd', 15], seconds: 18 },
    once('nh', 25, { stands: true, sound: GAME_SFX.nshou }),
    { strip: ['zd', 15], seconds: 10 },
    once('ty', 12, { stands: true, sound: GAME_SFX.nsxuanyun }),
    { strip: ['zd', 15], seconds: 20 },
  ],
  again: 3,
  flees: ['tp', 24],
  fleeing: GAME_SFX.nsxs,
  strikes: [
    ['nh', 25],
    ['sw', 17],
  ],
  ends: { atlas: 'Game/fishuv/nianshou/ns_yh', stem: 'ns_yh_', last: 12, size: 2, sound: GAME_SFX.nsyanhua },
};

const fireKirin: Beast = {
  acts: [
    { seconds: 2, stands: true, hides: true, sound: GAME_SFX.nsluodi },
    once('cc', 33, { stands: true, hides: true, sound: GAME_SFX.nshuo }),
    { strip: ['zd', 7], seconds: 15 },
    once('sw', 28, { stands: true, sound: GAME_SFX.nswei }),
    { strip: ['zd', 7], seconds: 10 },
    once('ty', 11, { stands: true }),
    { strip: ['zd', 7], seconds: 20 },
  ],
  again: 3,
  flees: ['tp', 30],
  fleeing: GAME_SFX.nstadi,
  strikes: [
    ['ph', 29],
    ['pd', 31],
  ],
  ends: { atlas: 'Game/fishuv/nianshou/ns_2_xstx', stem: 'ns_2_xstx_', last: 11, size: 1.6, sound: GAME_SFX.nsbaozha },
};

/** By kind. */
export const beasts: Readonly<Record<number, Beast>> = Object.fromEntries([
  ...kirins.map((kind) => [kind, kirin]),
  ...fireKirins.map((kind) => [kind, fireKirin]),
]);

/** The atlas of what a beast does, and what its pictures' names begin with. `walks` is how it looks when it walks. */
export const picturesOf = (walks: Strip, ending: string): [atlas: string, stem: string] => [
  walks.atlas.replace(/zd$/, ending),
  walks.stem.replace(/zd_$/, `${ending}_`),
];
