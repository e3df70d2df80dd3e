import { bullets } from '#rules/room/bullets';
import { screen } from '../balance/ways';

interface Place {
  x: number;
  y: number;
}

/** The positions of the cannons by chair, as players at the lower seats see the table. */
const cannons: readonly Place[] = [
  { x: 305, y: 37 },
  { x: screen.width - 305, y: 37 },
  { x: screen.width - 305, y: screen.height - 37 },
  { x: 305, y: screen.height - 37 },
];
/** How far a cannon can turn to each side, in degrees. */
const WIDEST = 85;

/** The seconds that a bullet takes to reach the target. */
export function flight(chair: number, target: Place): number {
  const { x, y } = from(chair, target);
  return Math.hypot(x, y) / (bullets.BulletSpeed * bullets.FRAMERATE);
}

/** A shot at the target, in the units of the messages. `error` is added to the angle, in degrees. */
export function shotAt(chair: number, target: Place, error = 0): { Angle: number; Speed: number } {
  return {
    Angle: (degreesTo(chair, target, error) + 270) * bullets.BulletAngleConverTo,
    Speed: bullets.BulletSpeed * bullets.BulletSpeedConverTo,
  };
}

/**
 * The cannon's angle, clockwise from straight up. On each screen the player's own cannon stands at the bottom, so for the upper chairs
 * everything is turned round.
 */
export function degreesTo(chair: number, target: Place, error = 0): number {
  const { x, y } = from(chair, target);
  const turned = chair < 2 ? Math.atan2(x, y) : Math.atan2(-x, -y);
  return Math.max(-WIDEST, Math.min((turned * 180) / Math.PI + error, WIDEST));
}

function from(chair: number, target: Place): Place {
  const cannon = cannons[chair] ?? target;
  return { x: target.x - cannon.x, y: target.y - cannon.y };
}
