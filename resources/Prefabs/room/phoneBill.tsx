import { Strip } from '#GamePrefab/Strip';
import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';
import { FishMark } from '#views/fishing/fish/FishMark';

const strip = part(Strip, { atlas: 'res/ani/hunt', first: 1, frames: 12, seconds: 0.1 });

/** Marks a fish that counts in the contest for phone bills. */
export default prefab(
  FishMark,
  ({ Node, Picture }) => (
    <Node>
      <Picture name="btn" scale={0.68} parts={[strip]} />
    </Node>
  ),
  { above: 44 },
);
