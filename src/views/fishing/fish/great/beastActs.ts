import { GAME_SFX } from '#GameUtils/GAME_SFX';
import { fireKirins, kirins, type Leap } from '#rules/sea/stages';
import type { Strip } from '../looks';

/** The end of a strip's name, and the number of its last picture. */
type StripOf = readonly [ending: string, last: number];

/** One thing that a year beast does. */
export interface Act {
  /** The pictures of this act. Without them nothing is seen. */
  strip?: StripOf;
  /** Seconds for which each picture stays, if not the usual ones. */
  pace?: number;
  /** Seconds until the next act. A strip that is shorter is repeated. */
  seconds: number;
  /** The beast doesn't walk meanwhile. */
  stands?: boolean;
  /** Shots fly through the beast meanwhile. */
  hides?: boolean;
  /** The beast looks back to where it has come from. */
  looksBack?: boolean;
  /** The beast leaps to the screen's middle. */
  toMiddle?: boolean;
  /** The scale of the pictures, if it isn't 1. */
  size?: number;
  sound?: string;
}

export interface Beast {
  acts: readonly Act[];
  /** The index of the act that follows the last one. */
  again: number;
  /** The beast leaps in from the side: its age in seconds when it starts, the seconds that the leap takes, and its height. */
  leapsIn?: { after: number; seconds: number; height: number };
  /** The strip that plays when the beast flees, and the seconds for which it flies away afterwards. */
  flees: StripOf;
  fliesOff?: number;
  fleeing: string;
  /** The strip that plays when the beast is announced. */
  roars: StripOf;
  /** What the beaten beast does with each strike for its catcher. The last act is repeated until the next strike. */
  strikes: readonly Act[];
  /** How the beast leaps between the left and the right side, where it strikes in turn. Without it, the beast strikes in the middle. */
  leaps?: Leap;
  /** What the beast does after its last strike. */
  returns?: Act;
  ends: { atlas: string; stem: string; last: number; size: number; sound: string };
}

/** The ground that bursts under the fire Kirins. It looks the same for all, and lies with the red one's pictures. */
const ground = 'bz';
const red: Strip = { atlas: 'Game/fishuv/nianshou/ns_2_hong/ns_2_hong_zd', stem: 'ns_2_hong_zd_' };

/** Seconds for which each picture stays: usually, and when a Kirin strikes or any beast dies. */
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

/** An act in which the beast is only heard, not seen. */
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
    // The beast crouches for nine pictures and flies for five.
    strikes('tiao', 17, 0.1),
    { ...strikes('pd', 31, 0.1, GAME_SFX.nstadi), looksBack: true },
    { ...strikes('ph', 29, 0.1, GAME_SFX.nshuo), looksBack: true },
  ],
  leaps: { crouches: 0.9, seconds: 0.5, height: 200 },
  returns: { ...strikes('tiao', 17, 0.1), seconds: Number.POSITIVE_INFINITY, toMiddle: true },
  ends: { atlas: 'Game/fishuv/nianshou/ns_2_xstx', stem: 'ns_2_xstx_', last: 11, size: 1.6, sound: GAME_SFX.nsbaozha },
};

/** What each beast does, by kind. */
export const beasts: Readonly<Record<number, Beast>> = Object.fromEntries([
  ...kirins.map((kind) => [kind, kirin]),
  ...fireKirins.map((kind) => [kind, fireKirin]),
]);

/**
 * Returns the atlas for one of a beast's acts, and the beginning of its pictures' names. `walks` is the strip that shows the beast walking.
 */
export function picturesOf(walks: Strip, ending: string): [atlas: string, stem: string] {
  const { atlas, stem } = ending === ground ? red : walks;
  return [atlas.replace(/zd$/, ending), stem.replace(/zd_$/, `${ending}_`)];
}
