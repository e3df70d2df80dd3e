import type { Key } from '#engine/animation/SkeletonSource';
import { prefab } from '#prefab/kit/index';
import { moves } from '#prefab/kit/moves';
import { LastSeconds } from '#views/contests/LastSeconds';

/** Each word falls into its place within its second. */
const falls = (i: number): Key[] => [
  [i, 3, 'smooth'],
  [i + 0.3, 0.92, 'smooth'],
  [i + 0.42, 1],
];
const shows = (i: number): Key[] => [
  [0, i ? 0 : 255, 'step'],
  [i, 255],
  [i + 0.8, 255],
  [i + 1, 0],
];

/** The last three seconds before a match begins, in the middle of the sea. Before its end, the same is shown without the last word. */
export default prefab(LastSeconds, ({ Light, Node, Text }) => (
  <Node>
    {['3', '2', '1', 'GO!'].map((word, i) => (
      <Node bindNodes="words" opacity={i ? 0 : 255} parts={[moves({ opacity: shows(i) }, false)]}>
        <Light width={460} height={460} color={0xffc85a} />
        <Node parts={[moves({ scaleX: falls(i), scaleY: falls(i) }, false)]}>
          <Text string={word} size={190} outline={0x7a2a06} outlineWidth={20} fade={0xffc62e} />
        </Node>
      </Node>
    ))}
  </Node>
));
