import type { Sprite } from '#engine/draw/Sprite';
import { playFrameAni } from '../../../../common/utils/strips';
import { FuncCfg } from '../../../../data/FuncCfg';

/** Attacks stand in the table under a lady's level and so much. */
const attacksOf = 100;

interface LadyClip {
  readonly seconds: number;
  /** Once; gives its seconds. */
  play(sprite: Sprite, end?: (() => void) | null): number;
}

/** A movement of one of the palace's ladies, a strip of pictures; null if she has none of that name. */
export function ladyClip(level: number, name: string): LadyClip | null {
  const isAttack = name.startsWith('gongji');
  const type = isAttack ? attacksOf + level : level;
  const row = FuncCfg.findCfg('CfgLongGongNv').find((one) => one.type === type && one.aniName === name);
  if (!row) return null;
  const { startId, longness, speed } = row;
  const strip = isAttack ? `lgnvhuang${level}gongji` : `longgongnvhuang${level}`;
  const seconds = longness / speed;
  return {
    seconds,
    play(sprite, end = null) {
      playFrameAni(sprite, `Game/fishuv/${strip}`, true, `${strip}_`, startId + longness - 1, false, end, startId, 1 / speed);
      return seconds;
    },
  };
}
