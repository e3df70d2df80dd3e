import { Strip } from '#GamePrefab/Strip';
import { prefab } from '#prefab/kit/index';
import { part } from '#prefab/Spec';
import { FishMark } from '#views/fishing/fish/FishMark';

const strip = part(Strip, { atlas: 'res/ui/aniSC', first: 1, frames: 14, seconds: 0.1 });

/** The light around the soldiers and kings of the temple. */
export default prefab(
  FishMark,
  ({ Node, Picture }) => (
    <Node>
      <Picture name="aniSC" blend="add" opacity={150} parts={[strip]} />
    </Node>
  ),
  { isBehind: true },
);
