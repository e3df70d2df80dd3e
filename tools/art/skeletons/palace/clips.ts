import { detailed } from '../detailed';
import { moment } from '../moment';
import { gestures } from './gestures';
import { lady } from './lady';

/** As large as the room shows her skeleton between the clips, and as far below the middle. */
const [size, below] = [0.76, 10];

interface Clip {
  name: string;
  /** As in the table of her clips: the first frame's number and how many there are. */
  first: number;
  count: number;
  /** Where she is in the picture at the start and at the end: the room moves the picture the other way. */
  from?: readonly [x: number, y: number];
  to?: readonly [x: number, y: number];
}

/** The frames of her clips, `prefix_1001` and so on. */
export function clips(level: 1 | 2 | 3, prefix: string, all: readonly Clip[]): Record<string, string> {
  const parts = lady(level);
  const frames: Record<string, string> = {};
  for (const { name, first, count, from = [0, 0], to = from } of all) {
    const gesture = gestures[name];
    if (!gesture) throw new Error(`she has no gesture "${name}"`);
    const { duration } = gesture;
    const way = (i: 0 | 1): [number, number][] => [
      [0, (i ? -1 : 1) * (from[i] / size)],
      [duration, (i ? -1 : 1) * (to[i] / size)],
    ];
    const moved = {
      ...gesture,
      bones: { ...gesture.bones, place: { x: way(0), y: way(1).map(([t, y]): [number, number] => [t, y - below / size]) } },
    };
    const skeleton = { ...parts, animations: { [name]: moved } };
    // She begins all others as she stands between them, so that needs no frame.
    const time = (i: number) => duration * (name === 'chuxian' ? i / (count - 1) : (i + 1) / count);
    for (let i = 0; i < count; i++) frames[`${prefix}_${first + i}`] = moment(skeleton, name, time(i), size);
  }
  return detailed(frames, 1);
}
