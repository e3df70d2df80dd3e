import { prefab } from '#prefab/kit/index';
import { moves } from '#prefab/kit/moves';

/** The red point on a button behind which something waits for the player. */
export default prefab(null, ({ RedPoint }) => <RedPoint parts={[moves({ scaleX: beat, scaleY: beat })]} />);

/** Two quick beats, and then a pause. */
const beat: [number, number, 'smooth'][] = [
  [0, 1, 'smooth'],
  [0.15, 1.22, 'smooth'],
  [0.3, 1, 'smooth'],
  [0.45, 1.14, 'smooth'],
  [0.6, 1, 'smooth'],
  [2.4, 1, 'smooth'],
];
