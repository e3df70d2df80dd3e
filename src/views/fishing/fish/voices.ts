import { isRoom } from '../../../data/room/kinds';
import { AudioManager } from '../../../GameUtils/AudioManager';
import { GAME_SFX } from '../../../GameUtils/GAME_SFX';
import { MathUtil } from '../../../GameUtils/MathUtil';
import type { ModuleFishBase } from './ModuleFishBase';

/** What a kind says while it is there, every so often. */
interface Voice {
  sounds: readonly string[];
  /** One after the other, the first at once; else any of them. */
  inOrder?: boolean;
  /** In the second temple the second of them is not heard, but this one. */
  instead?: number;
}

/** Seconds between two sayings. */
const pause = 20;

const bull: Voice = { sounds: GAME_SFX.yscnmw_wait, instead: 3 };
const lady: Voice = { sounds: Array.from({ length: 9 }, (_, i) => `plotboss/baiguqing${i + 1}`), inOrder: true };
const palace = (level: number): Voice => ({ sounds: [1, 2, 3, 4, 5].map((i) => `effect/empress/lgnh${level}b${i}`) });
const voices: Readonly<Record<number, Voice>> = {
  116: { sounds: GAME_SFX.ysc16_wait1, instead: 0 },
  600: palace(1),
  610: palace(2),
  620: palace(3),
  1550: bull,
  4000: bull,
  4500: lady,
};

/** Lets a fish speak for as long as it lives, if its kind does. */
export function letSpeak(fish: ModuleFishBase): void {
  const voice = voices[fish.kindId];
  if (!voice) return;
  const { sounds, inOrder, instead = 1 } = voice;
  let said = 0;
  const say = () => {
    const any = MathUtil.random(0, sounds.length - 1);
    const next = inOrder ? said++ % sounds.length : any === 1 && isRoom('temple', 2) ? instead : any;
    if (fish.isLive) AudioManager.sound(sounds[next] ?? '');
  };
  if (inOrder) say();
  fish.schedule(say, pause);
}
