import { GAME_SFX } from '#GameUtils/GAME_SFX';
import { fireKirins, kirins, type Leap } from '#rules/sea/stages';
import type { Strip } from '../looks';

/** The ending of a strip's name, and its last picture. */
type StripOf = readonly [ending: string, last: number];

/** One thing that a year beast does. */
export interface Act {
  /** Without one nothing is seen. */
  strip?: StripOf;
  /** Seconds for which a picture stays, if not the usual ones. */
  pace?: number;
  /** Seconds until the next. A shorter strip is repeated. */
  seconds: number;
  /** It doesn't walk meanwhile. */
  stands?: boolean;
  /** Nothing can hit it. */
  hides?: boolean;
  /** It looks back to where it has come from. */
  looksBack?: boolean;
  /** It leaps to the middle with it. */
  toMiddle?: boolean;
  /** Of its pictures, if not their own. */
  size?: number;
  sound?: string;
}

export interface Beast {
  acts: readonly Act[];
  /** After the last act this one follows. */
  again: number;
  /** It leaps in from the side: seconds of its age, of its leap, and the height of that. */
  leapsIn?: { after: number; seconds: number; height: number };
  /** The strip with which it flees. One that flies away takes so many seconds more. */
  flees: StripOf;
  fliesOff?: number;
  fleeing: string;
  /** As it is announced. */
  roars: StripOf;
  /** Beaten, it does this with each strike for its catcher, the last until the next strike, and ends in that. */
  strikes: readonly Act[];
  /** It strikes at the left and the right side in turn. Others stay in the middle. */
  leaps?: Leap;
  /** What follows its last strike. */
  returns?: Act;
  ends: { atlas: string; stem: string; last: number; size: number; sound: string };
}

/** The ground bursts under them. It looks alike for all, and lies with the red one's. */
const ground = 'bz';
const red: Strip = { atlas: 'Game/fishuv/nianshou/ns_2_hong/ns_2_hong_zd', stem: 'ns_2_hong_zd_' };

/** Seconds for which a picture stays; when a Kirin strikes and at the end of any, less. */
export const pace = 0.15;
export const quick = 2 / 30;
const once = (ending: string, last: number, more: Partial<Act> = {}): Act => ({
  strip: [ending, last],
  seconds: (last + 1) * pace,
  ...more,
});
const strikes = (ending: string, last: number, pace: number, sound?: string): Act => ({
  strip: [ending, last],
  pace,
  seconds: (last + 1) * pace,
  hides: true,
  ...(sound && { sound }),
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
  roars: ['nh', 25],
  strikes: [strikes('nh', 25, quick, GAME_SFX.nshou), strikes('sw', 17, quick, GAME_SFX.nswei)],
  ends: { atlas: 'Game/fishuv/nianshou/ns_yh', stem: 'ns_yh_', last: 12, size: 2, sound: GAME_SFX.nsyanhua },
};

/** It is only heard. */
const nears = (seconds: number, sound?: string): Act => ({ seconds, stands: true, hides: true, ...(sound && { sound }) });

const fireKirin: Beast = {
  acts: [
    nears(0.4),
    nears(0.2, GAME_SFX.nsluodi),
    nears(0.2, GAME_SFX.nswei),
    nears(1.2, GAME_SFX.nshuo),
    once('cc', 33, { stands: true, hides: true }),
    once(ground, 8, { stands: true, hides: true, size: 2.7 }),
    { strip: ['zd', 7], seconds: 15 },
    once('sw', 28, { stands: true, sound: GAME_SFX.nsluodi }),
    { strip: ['zd', 7], seconds: 10 },
    once('ty', 11, { stands: true }),
    { strip: ['zd', 7], seconds: 20 },
  ],
  again: 7,
  leapsIn: { after: 2, seconds: 1, height: 200 },
  flees: ['tp', 30],
  fliesOff: 0.7,
  fleeing: GAME_SFX.nstadi,
  roars: ['ph', 29],
  strikes: [
    // It crouches for nine pictures and flies for five.
    strikes('tiao', 17, 0.1),
    { ...strikes('pd', 31, 0.1, GAME_SFX.nstadi), looksBack: true },
    { ...strikes('ph', 29, 0.1, GAME_SFX.nshuo), looksBack: true },
  ],
  leaps: { crouches: 0.9, seconds: 0.5, height: 200 },
  returns: { ...strikes('tiao', 17, 0.1), seconds: Number.POSITIVE_INFINITY, toMiddle: true },
  ends: { atlas: 'Game/fishuv/nianshou/ns_2_xstx', stem: 'ns_2_xstx_', last: 11, size: 1.6, sound: GAME_SFX.nsbaozha },
};

/** By kind. */
export const beasts: Readonly<Record<number, Beast>> = Object.fromEntries([
  ...kirins.map((kind) => [kind, kirin]),
  ...fireKirins.map((kind) => [kind, fireKirin]),
]);

/** The atlas of what a beast does, and what its pictures' names begin with. `walks` is how it looks when it walks. */
export function picturesOf(walks: Strip, ending: string): [atlas: string, stem: string] {
  const { atlas, stem } = ending === ground ? red : walks;
  return [atlas.replace(/zd$/, ending), stem.replace(/zd_$/, `${ending}_`)];
}
