import { type Pose, type Swim, Ways } from '#rules/sea/ways';
import { table } from '../../tables';

/** The screen that the sea was laid out for. Some are wider. */
export const screen = { width: 1334, height: 750 };

/** Moments of a life at which it is looked at. */
const LOOKS = 60;

export const ways = new Ways({
  CfgFishPath: table('CfgFishPath', 'config2'),
  CfgFishArrayPath: table('CfgFishArrayPath', 'config2'),
  CfgComposePath: table('CfgComposePath', 'config2'),
});

const place: Pose = { x: 0, y: 0, angle: 0 };

/** From when until when something can be seen, in seconds of its life. */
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

/** Where it swims to in the middle of its life, in degrees. */
export function headingOf(swim: Swim): number {
  swim.at(swim.life / 2, place);
  return place.angle;
}
