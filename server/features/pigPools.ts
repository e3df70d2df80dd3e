import type { Feature } from '../Feature';

/** Coins in the golden pig's pool of each level at the day's begin, and what each second adds. */
const pools = [
  [860_000, 4],
  [3_280_000, 11],
  [12_600_000, 37],
  [48_800_000, 140],
] as const;
const day = 86_400;

/** The golden pig's pools, which the lobby shows over its gates. They fill up all day long. */
export default {
  messages: {
    SearchJinzhuScore(player) {
      const seconds = Math.floor(player.clock.now() / 1000) % day;
      player.send('SearchJinzhuScore', { PoolInfo: pools.map(([start, each], i) => ({ Level: i + 1, Pool: start + each * seconds })) });
    },
  },
} satisfies Feature;
