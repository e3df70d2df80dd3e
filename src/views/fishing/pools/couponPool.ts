import type { ResponseOf } from '#proto/messages';

/** The names of the pool's stages, and the colours in which they are written. */
export const stageTags = [
  { text: 'game_369', color: 0xe7fff1, outline: 0x00461e },
  { text: 'game_370', color: 0xffddd3, outline: 0x581b00 },
  { text: 'game_371', color: 0xffffff, outline: 0x1d235b },
  { text: 'game_372', color: 0xffffb2, outline: 0x841900 },
  { text: 'game_373', color: 0xffffff, outline: 0x8a00ff },
  { text: 'game_374', color: 0xfdffd5, outline: 0xd22700 },
] as const;

/** How far a pool has been filled. */
export interface PoolState {
  /** The stage that the pool has reached, or -1 for none. */
  stage: number;
  /** The next stage, or the last one if that has been reached. */
  next: number;
  /** How much of the next stage is filled, from 0 to 1. */
  part: number;
}

export function poolState(pool: number, stages: ResponseOf<'PoolInfoResp'>['Config']): PoolState {
  const stage = stages.findLastIndex(({ AwardPool = 0 }) => AwardPool <= pool);
  const next = Math.min(stage + 1, stages.length - 1);
  return { stage, next, part: Math.min(1, pool / (stages[next]?.AwardPool || 1)) };
}
