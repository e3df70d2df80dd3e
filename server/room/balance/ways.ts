import { type Pose, type Swim, Ways } from '#rules/sea/ways';
import { table } from '../../tables';

/** The size of the screen for which the sea was designed. Some screens are wider. */
export const screen = { width: 1334, height: 750 };

/** At how many moments of its life a fish's position is checked. */
const LOOKS = 60;

export const ways = new Ways({
  CfgFishPath: table('CfgFishPath', 'config2'),
  CfgFishArrayPath: table('CfgFishArrayPath', 'config2'),
  CfgComposePath: table('CfgComposePath', 'config2'),
});

const place: Pose = { x: 0, y: 0, angle: 0 };

/** From which second of its life until which a fish can be seen. */
export function timeInView(swim: Swim): [from: number, till: number] {
  let from: number | undefined;
  let till = 0;
  for (let i = 0; i <= LOOKS; i++) {
    const age = (swim.life * i) / LOOKS;
    swim.at(age, place);
    if (place.x < 0 || place.x > screen.width || place.y < 0 || place.y > screen.height) continue;
    from ??= age;
    till = age;
  }
  return [from ?? 0, till];
}

/** The direction in which a fish swims in the middle of its life, in degrees. */
export function headingOf(swim: Swim): number {
  swim.at(swim.life / 2, place);
  return place.angle;
}
