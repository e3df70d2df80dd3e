import { isRoom } from '#data/room/kinds';
import { AudioManager } from '#GameUtils/AudioManager';
import { GAME_SFX } from '#GameUtils/GAME_SFX';
import { MathUtil } from '#GameUtils/MathUtil';
import { GreatFish } from '#rules/GreatFish';
import { pick } from '#rules/pick';
import type { ModuleFishBase } from './ModuleFishBase';
import { isNew } from './Motion';

/** The sounds of a kind of fish. Where there are several, one is chosen at random. */
interface Voice {
  comes?: readonly string[];
  /** Sounds that are played now and then while the fish is there. */
  says?: readonly string[];
  /** The fish's ages, in seconds, at which it speaks. Without them it speaks at equal intervals. */
  at?: readonly number[];
  /** The fish says everything in order instead of at random, and begins at once. */
  inOrder?: boolean;
  /** In the second temple, the sound with this index is played instead of the second one. */
  instead?: number;
  /** Played when the fish is caught. */
  dies?: readonly string[];
  /** Played when the fish gets away. */
  leaves?: readonly string[];
}

/** Seconds between two of a fish's sayings. */
const pause = 20;

const { yscnmw_debut, yscnmw_wait, yscnmw_dead, ysc16_Join, ysc16_wait1, phoenix_wait, baigutaopao, bajietaopao, wukongtaopao } = GAME_SFX;
const bull: Voice = { comes: yscnmw_debut, says: yscnmw_wait, instead: 3, dies: [yscnmw_dead] };
const phoenix: Voice = { comes: [phoenix_wait] };
const palace = (level: number): Voice => ({
  comes: ['effect/empress/lnchuxian'],
  says: [1, 2, 3, 4, 5].map((i) => `effect/empress/lgnh${level}b${i}`),
  at: [1, 31, 61, 91, 121],
  leaves: ['effect/empress/lntaobao'],
});

const voices: Readonly<Record<number, Voice>> = {
  [GreatFish.Plesiosaur]: {
    comes: [GAME_SFX.boss_enter_huang],
    says: [GAME_SFX.idle_huang_1, GAME_SFX.idle_huang_2],
    dies: [GAME_SFX.huang_die],
    leaves: [GAME_SFX.huang_exit_1],
  },
  [GreatFish.Marshal]: { comes: ysc16_Join, says: ysc16_wait1, instead: 0 },
  // This fish is a whale, so its sounds are songs.
  [GreatFish.MutantKun]: {
    comes: [GAME_SFX.boss_enter_lan],
    says: [GAME_SFX.idle_lan_1, GAME_SFX.idle_lan_2, GAME_SFX.idle_lan_3],
    dies: [GAME_SFX.lan_die_1, GAME_SFX.lan_die_2],
    leaves: [GAME_SFX.lan_exit_1, GAME_SFX.lan_exit_2],
  },
  [GreatFish.ElixirFurnace]: { dies: ['effect/bgl/dl_siwang'] },
  [GreatFish.SurpriseBox]: { dies: ['effect/mh/mh_siwang'] },
  [GreatFish.PalaceMaiden]: palace(1),
  [GreatFish.PalacePrincess]: palace(2),
  [GreatFish.PalaceQueen]: palace(3),
  [GreatFish.BullKing]: bull,
  [GreatFish.BullDemonKing]: bull,
  [GreatFish.PigMonk]: { leaves: [bajietaopao] },
  [GreatFish.MonkeyKing]: { leaves: [wukongtaopao] },
  [GreatFish.LadySkeleton]: {
    says: Array.from({ length: 9 }, (_, i) => `plotboss/baiguqing${i + 1}`),
    inOrder: true,
    dies: [baigutaopao],
    leaves: [baigutaopao],
  },
  [GreatFish.FirePhoenix]: phoenix,
  [GreatFish.IcePhoenix]: phoenix,
};

/**
 * Called when a fish has joined the sea, `age` seconds after it was created. Plays its greeting, and lets it speak for as long as it lives.
 */
export function letSpeak(fish: ModuleFishBase, age: number): void {
  const voice = voices[fish.kindId];
  if (!voice) return;
  const { comes, says, at, inOrder, instead = 1 } = voice;
  // A called fish has just come, too, but it skips the first part of its life.
  if (comes && (isNew(age) || fish.chkIsSpecialCallFish())) play(comes);
  if (!says) return;
  let said = 0;
  const say = () => {
    const any = MathUtil.random(0, says.length - 1);
    const next = inOrder ? said++ % says.length : any === 1 && isRoom('temple', 2) ? instead : any;
    if (fish.isLive) AudioManager.sound(says[next] ?? '');
  };
  if (inOrder) say();
  if (!at) fish.schedule(say, pause);
  else for (const second of at) if (second > age) fish.scheduleOnce(() => say(), second - age);
}

/** Plays the last sound of a kind. */
export function letPart(kind: number, end: 'dies' | 'leaves', volume = 1): void {
  play(voices[kind]?.[end], volume);
}

function play(sounds: readonly string[] = [], volume = 1): void {
  const sound = pick(sounds);
  if (sound) AudioManager.sound(sound, false, volume);
}
