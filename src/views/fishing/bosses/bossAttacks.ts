import type { Component } from '#engine/Component';
import type { Node } from '#engine/Node';
import { GreatFish } from '#rules/GreatFish';
import { FishRole } from '#rules/room/FishRole';
import { middle } from '../effects/placeOfCatch';
import { playOnce } from '../effects/playOnce';
import { type FinaleStep, finales } from './finaleSteps';

/** An animation over the whole sea that plays when a boss strikes. */
interface Attack {
  /** The place in a step's numbers where 0 means that the boss strikes. Without it, the boss strikes with every step. */
  phase?: 0 | 1;
  /** The skeleton, its animation, and its height above the middle. */
  plays(step: FinaleStep): readonly [path: string, animation: string, y: number] | null;
  /** The animation of the same skeleton that plays behind the fish. */
  behind?: string;
}

/** The heights of the strikes of the maid, the princess and the queen, and of the queen's last strike. */
const palace = [-170, -20, -250] as const;
const last = -140;

/** Plays when the Rock Star begins his last song. */
const rockStar: Attack = {
  plays: ({ CurHitCount = 0, IsKill }) => (IsKill && CurHitCount <= 1 ? ['res/ani/newfishani/rock_on', 'animation', 0] : null),
};

/** The attacks of the bosses by their roles, as the server's messages name them. */
const attacks: Readonly<Record<number, Attack>> = {
  [FishRole.RockStar]: rockStar,
  [FishRole.RockStarEncore]: rockStar,
  [FishRole.Palace]: {
    phase: 0,
    behind: 'beijing',
    plays: ({ Params, CurHitCount = 0, TotalHitCount = 0 }) => {
      const first = GreatFish.PalaceMaiden;
      // The kinds of the three ladies are 10 apart.
      const rank = Math.min(2, Math.max(0, Math.floor(((Params[1] ?? first) - first) / 10)));
      const isLast = rank === 2 && CurHitCount >= TotalHitCount - 1;
      return ['res/ani/empress/gongji', isLast ? '2' : '1', isLast ? last : (palace[rank] ?? 0)];
    },
  },
  // Lightning that comes out from under the hammer.
  [FishRole.ThorsHammer]: { phase: 0, plays: () => ['res/ani/newfishani/chuzi2', 'a2', 0] },
  [FishRole.Weaver]: {
    phase: 1,
    plays: ({ CurHitCount = 0, TotalHitCount = 0 }) => [
      `res/ani/zhinv/7xiBoss_A${CurHitCount + 1 < TotalHitCount ? 1 : 2}`,
      'animation',
      0,
    ],
  },
};

export function showAttack(layer: Component, sea: Node, step: FinaleStep): void {
  const attack = attacks[step.FishType ?? 0];
  if (!attack || step.UserOut || (attack.phase !== undefined && step.Params[attack.phase] !== 0)) return;
  const shown = attack.plays(step);
  if (!shown) return;
  const [path, animation, y] = shown;
  const strike = () => {
    const at = middle();
    playOnce(layer.node, path, animation, { x: at.x, y: at.y + y });
    if (attack.behind) playOnce(sea, path, attack.behind, at);
  };
  const { sinks = 0 } = finales[step.FishType ?? 0] ?? {};
  if (sinks > 0 && !step.CurHitCount) layer.scheduleOnce(strike, sinks);
  else strike();
}
